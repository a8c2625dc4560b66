using Tovana.Common.Script.Manager.Look;
using Tovana.Stock;

namespace Tovana.Common.Script.Manager.Pages;

/// <summary>What parents see: each child with what it has played, and the settings for all.</summary>
internal sealed class ParentsView(Page page, IFamily family, Action close)
{
    private const float Edge = 70, Top = 200, Gap = 36, NarrowFrame = 1500, Radius = 56;
    private const float FaceSize = 104, FaceStep = 128, RingWidth = 9, Inset = 56, ButtonSize = 124;

    private int _shown = family.Chosen.Id;

    private Locales Words => page.Game.Locales;

    /// <summary>The child whose face was touched; the one who plays when that is gone.</summary>
    private Child Shown => family.Children.FirstOrDefault(child => child.Id == _shown) ?? family.Chosen;

    public void Show() => page.Show(Words.Text("FamilyParents"), close, frame =>
    {
        var settingsWidth = frame.Size.X < NarrowFrame ? 470 : 560;
        var children = frame.Panel(Color.White, Radius, "Children").Fill(Edge, Edge, Edge + settingsWidth + Gap, Top);
        children.HasShadow = true;
        AddFaces(children);
        AddChild(children, Shown);
        PlayedList.Build(children, family.LastPlayed(Shown.Id, PlayedList.MostRows), Inset);
        var settings = frame.Box("Settings");
        settings.Span(Corner.BottomRight, Corner.TopRight, new(-Edge - settingsWidth, Edge), new(-Edge, -Top));
        new ParentSettings(page, family, Show).Build(settings);
    });

    private void AddFaces(Image panel)
    {
        var x = Inset + (FaceSize / 2);
        foreach (var child in family.Children)
        {
            var ring = panel.RingedPortrait(child.Picture, FaceSize, RingWidth, child.Name, child.Id == Shown.Id).Place(new(0, 1), new(x, -88));
            ring.TouchButton(() =>
            {
                _shown = child.Id;
                Show();
            });
            if (child.Id == family.Chosen.Id)
                ring.Panel(Palette.Green, 22, "Plays").Place(Corner.BottomRight, new(-16, 16), new(44)).Image(new Sprite(Icons.Play)).Fill().IsTarget = false;
            x += FaceStep;
        }
        if (family.Children.Count < IFamily.MostChildren)
            panel.RoundButton(Icons.Plus, Palette.Violet.Lighter(0.4f), FaceSize + 20, () => new ChildForm(page, family, null, Show).Show()).Place(new(0, 1), new(x, -88), new(FaceSize + 20));
    }

    private void AddChild(Image panel, Child child)
    {
        panel.Panel(Palette.Night.WithAlpha(0.08f), 2).Rect.Span(new(0, 1), Corner.TopRight, new(Inset, -172), new(-Inset, -168));
        var name = panel.Text(child.Name, name: "Name");
        name.Rect.Span(new(0, 1), Corner.TopRight, new(Inset, -250), new(-330, -184));
        name.Style = new() { Font = Fonts.Bold, Size = 54, Color = UiNodes.Ink, Align = Corner.Left, Shrinks = true, Wraps = false };
        var age = panel.Text(Words.Text(ChildForm.TextOf(child.Level)), name: "Age");
        age.Rect.Span(new(0, 1), Corner.TopRight, new(Inset, -292), new(-330, -248));
        age.Style = new() { Size = 34, Color = UiNodes.Ink.WithAlpha(0.65f), Align = Corner.Left };
        panel.RoundButton(Icons.Pencil, Palette.Blue, ButtonSize, () => new ChildForm(page, family, child, Show).Show()).Place(new(1), new(-Inset - 56, -236), new(ButtonSize));
        if (child.Id != family.Chosen.Id)
            panel.RoundButton(Icons.Play, Palette.Green, ButtonSize, () => LetPlay(child)).Place(new(1), new(-Inset - 196, -236), new(ButtonSize));
    }

    /// <summary>From now on this child plays, and finds its own games.</summary>
    private void LetPlay(Child child)
    {
        if (page.Save(() => family.Choose(child.Id)))
            close();
    }
}
