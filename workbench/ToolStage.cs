using System.Globalization;

namespace Tovana.SchoolDebug;

/// <summary>A line of text that tells what has happened, and buttons below it.</summary>
public class ToolStage : StageBase
{
    private const float TextSize = 34, ButtonSize = 1.5f, Gap = 16, Edge = 40, ListWidth = 460, ListTop = 230, ListBottom = 150, Ground = 2800, SliderStep = 150, MarksHeight = 80;

    private static readonly Vector2 s_slider = new(-280, 120);
    private static readonly Picture s_ground = Picture.Draw("ground of the workbench", Ground, Backdrop.Height, static p => p.Fill(Shape.Box(new(-Ground / 2, -Backdrop.Height / 2, Ground, Backdrop.Height)), Palette.Paper));

    private LineLayout _buttons = null!;
    private UiRect _sliders = null!;

    public ToolStage() => useNoReactionGuide = false;

    /// <summary>What it tells.</summary>
    public string Text { get => Line.Text; set => Line.Text = value; }

    /// <summary>For whatever else it shows.</summary>
    public Canvas Canvas { get; private set; } = null!;

    private TextGraphic Line { get; set; } = null!;

    /// <summary>Where there are many, all of them are smaller.</summary>
    public Image Button(string text, Action clicked)
    {
        var button = _buttons.ToolButton(text, clicked, ButtonSize);
        var width = _buttons.Node.Children.Sum(static other => other.Rect!.Size.X + Gap);
        _buttons.Node.LocalScale = new(MathF.Min(1, Canvas.Rect.Size.X / width));
        return button;
    }

    /// <summary>A long column to choose from, at the left or the right edge, in place of the one before.</summary>
    public void List(IEnumerable<(string Name, Action Choose)> entries, bool isRight = false)
    {
        var name = isRight ? "Right" : "Left";
        Canvas.Node.Child(name)?.Destroy();
        var side = isRight ? 1 : 0;
        var list = Canvas.Scroll(name: name);
        list.Rect.Span(new(side, 0), new(side, 1), new(Edge - (side * (ListWidth + (2 * Edge))), ListBottom), new(Edge + ListWidth - (side * (ListWidth + (2 * Edge))), -ListTop));
        var column = list.Content.Node.Add<LineLayout>(static column => (column.IsVertical, column.FitsHeight, column.FillsAcross, column.Spacing) = (true, true, true, Gap / 2));
        foreach (var (text, choose) in entries)
            column.ToolButton(text, choose);
    }

    /// <summary>Where other tools tell what has happened lie the marks of stages: it is told below them.</summary>
    public void MakeWayForMarks() => Line.Rect.AnchoredPosition -= new Vector2(0, MarksHeight);

    /// <summary>A slider below those before, at the right edge.</summary>
    public Slider Slide(string text, float from, float to, float value, Action<float> changed)
    {
        var place = s_slider - new Vector2(0, _sliders.Node.Children.Count / 2 * SliderStep);
        var name = _sliders.Text("", TextSize * 0.8f).Place(Corner.Right, place + new Vector2(0, SliderStep / 2.5f), new(480, TextSize));
        var slider = _sliders.Slider(Palette.Violet).Place(Corner.Right, place);
        (slider.Min, slider.Max) = (from, to);
        slider.Changes.Subscribe(changed).AddTo(slider);
        slider.Changes.Prepend(value).Subscribe(now => name.Text = string.Create(CultureInfo.InvariantCulture, $"{text}: {now:0.##}")).AddTo(slider);
        slider.SetSilently(value);
        return slider;
    }

    /// <summary>Takes its buttons and sliders away.</summary>
    protected void ClearControls()
    {
        _buttons.Node.DestroyChildrenNow();
        _sliders.Node.DestroyChildrenNow();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        // Whoever tries something in a landscape puts that before it.
        Node.Picture(s_ground, default).SortingLayer = SortingLayers.Default;
        Canvas = UiNodes.Canvas("Tool", parent: Node);
        Canvas.SortingLayer = SortingLayers.Foreground;
        Line = Canvas.Text("", TextSize).Place(Corner.Top, new(0, -Edge - TextSize), new(1200, 3 * TextSize));
        _sliders = Canvas.Box("Sliders").Fill();
        _buttons = Canvas.Row(Gap, "Buttons");
        _buttons.Rect.Span(Corner.BottomLeft, Corner.BottomRight, new(0, Edge), new(0, Edge + 70));
    }
}
