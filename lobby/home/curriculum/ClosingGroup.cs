namespace Tovana.Lobby.HomeMain.Views.CurriculumView;

/// <summary>The end of the road: a friend shows where it goes on, to the games of the next age or to a login.</summary>
internal sealed class ClosingGroup : HomeMain_LectureGroup
{
    private const float ButtonSize = 190, TextSize = 40;

    private TextGraphic _text = null!;
    private LectureGroupKind _kind;

    protected override void Build()
    {
        var sheet = Sheet();
        TouchedFriend.Create(sheet, Cast.Bimo, Corner.Bottom, new(-120, 60), 0.8f, "greeting");
        sheet.RoundButton(Icons.Play, Palette.Green, ButtonSize, GoOn).Place(Corner.Bottom, new(130, 190), new(ButtonSize)).Node.Name = "GoOn";
        _text = sheet.Text("").Fill(40, 380, 40, 20);
        (_text.Style, _text.IsTarget) = (new() { Font = Fonts.Bold, Size = TextSize, Color = UiNodes.Ink, Shrinks = true }, false);
    }

    protected override void Fill(LectureGroupCellInfo info)
    {
        _kind = info.Kind;
        _text.Text = Game.Locales.Text(_kind == LectureGroupKind.GoToLogin ? "Login" : "HomeMain_CurriculumView_12");
    }

    private void GoOn()
    {
        if (_kind == LectureGroupKind.GoToLogin)
            Manager.homeDataInfo.OnNext(HomeViewType.Login);
        else
            Manager.onRequestCurriculum.OnNext(KidLevel.SixAge);
    }
}
