namespace Tovana.Lobby.HomeMain.Views.CurriculumView;

/// <summary>Where the road begins: friends who wave, and a telephone by which one meets them again.</summary>
internal sealed class IntroGroup : HomeMain_LectureGroup
{
    private const float PhoneSize = 250, RingSeconds = 0.6f, RingDegrees = 8, FriendScale = 0.92f, TitleSize = 52;

    private static readonly (SkeletonData Who, float X)[] s_friends = [(Cast.Rudov, 170), (Cast.Bimo, 400), (Cast.Vezez, 620)];
    private static readonly Picture s_meadow = Picture.Draw("friendly meadow", 1224, 560, static p =>
    {
        p.Fill(Shape.Box(new(-612, -280, 1224, 560)), Paint.Linear(new(0, 280), new(0, -200), Color.Rgb(0x8FDBFF), Color.Rgb(0xD6F3FF)));
        p.Fill(Shape.Circle(new(330, -1180), 1050), Color.Rgb(0x9BE38B));
        p.Fill(Shape.Circle(new(-330, -1300), 1160), Color.Rgb(0x7FD672));
    });

    private Image _phone = null!;

    protected override void Build()
    {
        var sheet = Sheet().Masked(Radius);
        sheet.Image(new Sprite(s_meadow)).Fill().IsTarget = false;
        foreach (var (who, x) in s_friends)
            TouchedFriend.Create(sheet, who, Corner.BottomLeft, new(x, 46), FriendScale, "greeting");
        _phone = sheet.RoundButton(Icons.Call, Palette.Green, PhoneSize, () => Manager.lectureDataInfo.OnNext(GameDataManager.Instance.introDataInfo)).Place(Corner.Right, new(-240, -20), new(PhoneSize));
        _phone.Node.Name = "Intro";
        var title = sheet.Text(Game.Locales.Text("CurriculumIntro")).Place(Corner.TopRight, new(-300, -80), new(540, 70));
        (title.Style, title.IsTarget) = (new() { Font = Fonts.Bold, Size = TitleSize, Color = UiNodes.Ink, Shrinks = true, Wraps = false }, false);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        if (_phone is null)
            return;
        Game.Tweens.Kill(_phone.Node);
        _phone.Node.LocalAngles = new(0, 0, -RingDegrees);
        _phone.Node.TurnLocalTo(RingDegrees, RingSeconds).Ease(Ease.InOutSine).BackAndForth();
    }
}
