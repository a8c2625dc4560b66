namespace Tovana.Engine;

/// <summary>Builds controls that are ready to use: flat, rounded, and large enough for a small finger.</summary>
public static class UiControls
{
    private const float TextSize = 40, Height = 88, Track = 24, Edge = (Height - Track) / 2, Handle = 72, Gap = 12;

    /// <summary>So many entries of an open list show at once; half of one says that there are more.</summary>
    private const float MostEntries = 5.5f;

    private static readonly Color s_groove = Color.Rgb(0xE9E2F5);

    private static readonly Picture s_tick = Picture.Draw("tick", 100, 100, static p =>
        p.Stroke(Shape.Draw(static line => line.Move(-24, 0).Line(-7, -18).Line(26, 20)), Color.White, 15));

    private static readonly Picture s_arrow = Picture.Draw("arrow", 100, 100, static p =>
        p.Stroke(Shape.Draw(static line => line.Move(-22, 11).Line(0, -11).Line(22, 11)), Color.White, 13));

    /// <summary>A box to tick.</summary>
    public static Toggle Toggle(this Component parent, Color color, bool isOn = false, string name = "Toggle")
    {
        var box = parent.Panel(Color.White, Height / 3, name).Place(Corner.Middle, size: new Vector2(Height));
        box.HasShadow = true;
        box.Panel(s_groove, Height / 4, "Ground").Fill(8, 8, 8, 8).IsTarget = false;
        var mark = box.Panel(color, Height / 4, "Mark").Fill(8, 8, 8, 8);
        mark.Image(new Sprite(s_tick)).Fill().IsTarget = false;
        mark.IsTarget = false;
        var toggle = box.Node.Add<Toggle>(toggle => toggle.Mark = mark.Node);
        toggle.SetSilently(isOn);
        return toggle;
    }

    /// <summary>A line with a handle to move, from 0 to 1 unless it is told otherwise.</summary>
    public static Slider Slider(this Component parent, Color color, float value = 0, string name = "Slider")
    {
        // The line is thin, the finger is not: one can touch it all over its height.
        var reach = parent.Panel(Color.Clear, name: name).Place(Corner.Middle, size: new Vector2(480, Height));
        reach.Panel(s_groove, Track, "Line").Fill(0, Edge, 0, Edge).IsTarget = false;
        var way = reach.Box("Way").Fill(Handle / 2, 0, Handle / 2, 0);
        var filled = way.Panel(color, Track, "Filled").Fill(-Handle / 2, Edge, 0, Edge);
        var handle = way.Panel(Color.White, Handle, "Handle").Place(Corner.Left, size: new Vector2(Handle));
        handle.HasShadow = true;
        handle.Panel(color, Handle, "Dot").Place(Corner.Middle, size: new Vector2(Handle * 0.45f)).IsTarget = false;
        (filled.IsTarget, handle.IsTarget) = (false, false);
        var slider = reach.Node.Add<Slider>(slider => (slider.Handle, slider.Filled) = (handle.Rect, filled.Rect));
        slider.SetSilently(value);
        return slider;
    }

    /// <summary>A field that shows one of several texts, and all of them to choose from when it is touched.</summary>
    public static Dropdown Dropdown(this Component parent, Color color, IEnumerable<string> options, int value = -1, string name = "Dropdown")
    {
        var field = parent.Panel(Color.White, Height / 2, name).Place(Corner.Middle, size: new Vector2(400, Height));
        field.HasShadow = true;
        Label(field).Fill(left: 32, right: Height);
        field.Panel(color, Height, "Arrow").Place(Corner.Right, new Vector2(-Height / 2, 0), new Vector2(Height * 0.64f))
            .Image(new Sprite(s_arrow)).Fill().IsTarget = false;

        var list = field.Panel(Color.White, Height / 2, "List");
        list.HasShadow = true;
        var scroll = list.Scroll(cornerRadius: Height / 3).Fill(Gap, Gap, Gap, Gap);
        var entries = scroll.Content.Node.Add<LineLayout>(static line => (line.IsVertical, line.FitsHeight, line.FillsAcross) = (true, true, true));
        var entry = entries.Panel(Color.White, Height / 3, "Entry").Place(Corner.Middle, size: new Vector2(Height));
        Label(entry).Fill(16, 0, 16, 0);
        (entry.Node.IsSwitchedOn, list.Node.IsSwitchedOn) = (false, false);

        var dropdown = field.Node.Add<Dropdown>(dropdown =>
        {
            (dropdown.List, dropdown.Template, dropdown.Options) = (list.Node, entry.Node, [.. options]);
            dropdown.Write = static (node, text) => node.Child("Label")!.Get<TextGraphic>()!.Text = text;
        });
        dropdown.SetSilently(value);
        dropdown.Openings.Where(static isOpen => isOpen).Subscribe(_ =>
        {
            var height = (MathF.Min(dropdown.Options.Count, MostEntries) * Height) + (2 * Gap);
            list.Rect.Span(Corner.BottomLeft, Corner.BottomRight, new Vector2(0, -height - Gap), new Vector2(0, -Gap));
            if (dropdown.Value < 0)
                return;
            dropdown.Entries[dropdown.Value].Get<Image>()!.Color = color.Lighter(0.75f);
            // Whole entries above, so that the last one is cut and one sees that there are more.
            var hidden = dropdown.Options.Count - MostEntries;
            if (hidden > 0)
                scroll.Position = new Vector2(0, 1 - MathF.Min(1, Math.Max(0, dropdown.Value - 2.25f) / hidden));
        }).AddTo(dropdown);
        return dropdown;
    }

    /// <summary>One line, smaller when it is long.</summary>
    private static TextGraphic Label(Component parent)
    {
        var label = parent.Text("", TextSize, name: "Label");
        label.Style = label.Style with { Wraps = false, Shrinks = true };
        return label;
    }

    /// <summary>A line to type into.</summary>
    public static TextField TextField(this Component parent, Color color, string text = "", string name = "TextField")
    {
        var field = parent.Panel(Color.White, Height / 2, name).Place(Corner.Middle, size: new Vector2(480, Height));
        field.HasShadow = true;
        var line = field.Text(text, TextSize, name: "Line").Fill(Gap, 0, Gap, 0);
        line.Style = line.Style with { Wraps = false, Shrinks = true };
        var caret = field.Panel(color, 3, "Caret").Place(Corner.Middle, size: new Vector2(5, TextSize * 1.2f));
        caret.IsTarget = false;
        return field.Node.Add<TextField>(field => (field.Line, field.Caret, field.Text, field.GivesWay) = (line, caret, text, false));
    }

    /// <summary>A window onto a content that can be larger than itself. Build into its <see cref="ScrollView.Content"/>.</summary>
    public static ScrollView Scroll(this Component parent, bool isHorizontal = false, float cornerRadius = 0, string name = "Scroll")
    {
        var window = parent.Panel(Color.Clear, name: name).Masked(cornerRadius);
        var content = window.Box("Content");
        if (isHorizontal)
            content.Span(Corner.BottomLeft, Corner.TopLeft);
        else
            content.Span(Corner.TopLeft, Corner.TopRight);
        content.MovePivot(Corner.TopLeft);
        return window.Node.Add<ScrollView>(view => (view.Content, view.Horizontal, view.Vertical) = (content, isHorizontal, !isHorizontal));
    }

    /// <summary>A long list of which only what one sees exists.</summary>
    public static RecyclingList List(this Component parent, IListSource source, float spacing = 0, bool isHorizontal = false, float cornerRadius = 0, string name = "List") =>
        parent.Scroll(isHorizontal, cornerRadius, name).Node.Add<RecyclingList>(list => (list.Source, list.Spacing) = (source, spacing));
}
