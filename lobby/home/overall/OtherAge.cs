namespace Tovana.Lobby.HomeMain.Views.OverAllView;

/// <summary>Stands where an age has no lectures of a subject: a friend shows the way to those of the next one.</summary>
internal sealed class OtherAge : Component
{
    private const float ButtonSize = 230, TextSize = 50;

    private TextGraphic _text = null!;
    private string _words = "";

    public static OtherAge Create(Component parent, Action clicked)
    {
        var sheet = parent.Panel(Color.White, 60, "OtherAge").Place(Corner.Middle, new(0, -110), new(1100, 560));
        sheet.HasShadow = true;
        var page = sheet.Node.Add<OtherAge>();
        TouchedFriend.Create(sheet, Cast.Zerodavi, Corner.BottomLeft, new(280, 50), 0.95f, "greeting");
        sheet.RoundButton(Icons.Play, Palette.Green, ButtonSize, clicked).Place(Corner.BottomRight, new(-320, 210), new(ButtonSize)).Node.Name = "ShowThem";
        page._text = sheet.Text("").Place(Corner.Top, new(0, -80), new(1000, 80));
        (page._text.Style, page._text.IsTarget) = (new() { Font = Fonts.Bold, Size = TextSize, Color = UiNodes.Ink, Shrinks = true, Wraps = false }, false);
        sheet.Node.IsSwitchedOn = false;
        return page;
    }

    /// <summary>Comes with whose lectures these are, or goes.</summary>
    public void Show(bool isShown, bool isForSchool)
    {
        Node.IsSwitchedOn = isShown;
        _words = isForSchool ? "HomeMain_OverAllView_11" : "HomeMain_OverAllView_10";
        _text.Text = Game.Locales.Text(_words);
    }

    /// <summary>Says whose they are, where it shows.</summary>
    public void Tell()
    {
        if (Node.IsActive)
            this.Say(_words).Forget();
    }
}
