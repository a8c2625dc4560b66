namespace Tovana.Lobby.HomeMain.Views;

/// <summary>A card that opens another day: its picture is only a shade, from which two eyes look around. Touched, it squeezes them and shakes.</summary>
internal sealed class LockedCard : Component
{
    private const float ShakeSeconds = 0.5f, ShakeWidth = 40, BackSeconds = 0.5f, EyeShare = 0.19f, EyesApart = 0.25f;
    private static readonly Color s_asleep = Color.Rgb(0xB9B3CC);

    private Image _ground = null!, _picture = null!;
    private HomeMain_LectureEye[] _eyes = [];
    private Action _clicked = null!;

    public static LockedCard Create(Component parent, Vector2 size, Action clicked)
    {
        var ground = parent.Panel(s_asleep, size.X * 0.11f, "locked").Place(Corner.Middle, size: size);
        ground.HasShadow = true;
        var picture = ground.Image(new Sprite(Pictures.Star), "picture").Place(Corner.Middle, size: new(size.X * 0.78f));
        (picture.KeepsShape, picture.IsTarget, picture.Color) = (true, false, Palette.Night.WithAlpha(0.14f));
        var card = ground.Node.Add<LockedCard>(card => (card._ground, card._picture, card._clicked) = (ground, picture, clicked));
        card._eyes = [.. new[] { -1, 1 }.Select(side => HomeMain_LectureEye.Create(ground, new(side * size.X * EyesApart / 2, size.Y * 0.04f), size.X * EyeShare))];
        ground.TouchButton(card.Refuse, HomeMainSoundKey.Fail).GivesWay = false;
        return card;
    }

    public void Show(SceneDataInfo lecture)
    {
        _ground.Color = Color.Lerp(CardColors.Of(lecture), s_asleep, 0.75f);
        _picture.Sprite = new Sprite(LectureCatalogue.Find(lecture.courseCode)?.Picture ?? Pictures.Star);
    }

    // Whoever goes out of sight in the middle of it comes back as usual.
    protected override void OnDisable() => Game.Tweens.Complete(Node);

    private void Refuse()
    {
        _clicked();
        // It takes a moment before it can be touched again.
        _ground.IsTarget = false;
        foreach (var eye in _eyes)
            eye.Tight();
        new Sequence(Node).Then(Node.ShakePlace(new(ShakeWidth, 0), ShakeSeconds)).Wait(BackSeconds).Then(() =>
        {
            _ground.IsTarget = true;
            foreach (var eye in _eyes)
                eye.Untight();
        });
    }
}
