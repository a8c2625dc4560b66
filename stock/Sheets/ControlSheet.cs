namespace Tovana.Stock;

/// <summary>Every control of an interface on one screen, as the engine builds it.</summary>
internal sealed class ControlSheet : IListSource
{
    private const float Radius = 44, RowHeight = 104;

    private static readonly Color s_cream = Color.Rgb(0xFFF1DA), s_violet = Color.Rgb(0x6C63FF), s_green = Color.Rgb(0x3CBF9A), s_blue = Color.Rgb(0x5AA6FF), s_orange = Color.Rgb(0xFFA62B);
    private static readonly string[] s_animals = ["bear", "rabbit", "fox", "panda", "tiger", "koala", "frog", "lion"];

    private readonly Canvas _canvas = UiNodes.Canvas("Controls", CanvasMode.Overlay);
    private Node _row = null!;

    public int Count => 100;

    public static Picture Draw(string[] words)
    {
        var game = Game.Current;
        new ControlSheet().Build();
        game.Step();
        return Sheets.Photograph(game, "controls");
    }

    public float SizeOf(int index) => RowHeight;

    public Node TemplateOf(int index) => _row;

    public void Show(int index, Node cell)
    {
        var animal = s_animals[index % s_animals.Length];
        cell.Child("Line/Face")!.Get<Image>()!.Sprite = new Sprite(Pictures.Get(animal));
        cell.Child("Line/Name")!.Get<TextGraphic>()!.Text = $"{index + 1}  {animal}";
    }

    private void Build()
    {
        _canvas.Panel(s_cream).Fill();
        var columns = _canvas.Row(48).Fill(90, 90, 90, 90);
        columns.FillsAcross = true;
        Buttons(Card(columns, "Buttons"));
        Choices(Card(columns, "Choices"));
        List(Card(columns, "A hundred friends"));
    }

    private static LineLayout Card(LineLayout columns, string title)
    {
        var card = columns.Panel(Color.White, Radius, title);
        card.HasShadow = true;
        card.Node.Add<LayoutElement>(element => element.Share = 1);
        var column = card.Column(28).Fill(44, 44, 44, 36);
        column.Align = Corner.Top;
        column.Text(title, 56).Natural();
        return column;
    }

    private static void Buttons(LineLayout card)
    {
        Pill(card, "Play", "rocket", s_violet);
        Pill(card, "Not yet", "locked", s_violet).Interactable = false;
        var stars = card.Grid(3, new(110), new(20));
        (stars.FitsWidth, stars.FitsHeight) = (true, true);
        for (var i = 0; i < 6; i++)
        {
            var cell = stars.Panel(i < 4 ? s_orange : s_cream, 36);
            cell.Image(new Sprite(Pictures.Get("star"))).Place(Corner.Middle, size: new(76)).FillAmount = i < 4 ? 1 : 0;
            cell.Button();
        }
        var hill = card.Panel(s_blue, 36).Place(Corner.Middle, size: new(430, 130)).Masked(36);
        hill.Panel(Color.Rgb(0x8FE07F), 400).Place(Corner.Bottom, new(0, -120), new(600, 360));
        hill.Image(new Sprite(Pictures.Get("sun"))).Place(Corner.TopRight, new(-60, -30), new(130));
    }

    private static Button Pill(LineLayout card, string text, string picture, Color color)
    {
        var pill = card.Panel(color, 60).Place(Corner.Middle, size: new(120));
        pill.HasShadow = true;
        var line = pill.Node.Add<LineLayout>();
        (line.Spacing, line.Padding, line.FitsWidth) = (20, new(44, 0, 52, 0), true);
        line.Image(new Sprite(Pictures.Get(picture))).Place(Corner.Middle, size: new(72));
        line.Text(text, 52, Color.White).Natural();
        return pill.Button();
    }

    private static void Choices(LineLayout card)
    {
        card.Dropdown(s_green, ["four to five", "six to seven", "all of them"], 1).Place(Corner.Middle, size: new(430, 88)).Open();
        card.Box().Place(Corner.Middle, size: new(10, 250));
        card.Slider(s_blue, 0.6f).Place(Corner.Middle, size: new(430, 88));
        card.Slider(s_orange).Place(Corner.Middle, size: new(430, 88));
        var ticks = card.Row(40);
        (ticks.FitsWidth, ticks.FitsHeight) = (true, true);
        var group = ticks.Node.Add<ToggleGroup>();
        foreach (var color in new[] { s_violet, s_green, s_orange })
            ticks.Toggle(color, isOn: color == s_green).Group = group;
    }

    private void List(LineLayout card)
    {
        var row = card.Box("Row");
        row.Node.IsSwitchedOn = false;
        var line = row.Panel(s_cream, 32, "Line").Fill();
        line.Image(new Sprite(Pictures.Get("bear")), "Face").Place(Corner.Left, new(60, 0), new(76));
        var name = line.Text("", 44, name: "Name").Fill(left: 120);
        name.Style = name.Style with { Align = Corner.Left };
        line.Button();
        _row = row.Node;
        var list = card.List(this, 16, cornerRadius: 32);
        list.Node.Add<LayoutElement>(element => element.Share = 1);
        list.Rect.Size = new(430, 100);
        list.Node.Get<ScrollView>()!.Position = new(0, 0.995f);
    }
}
