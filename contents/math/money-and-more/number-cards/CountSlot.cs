namespace Tovana.Contents.Math.NumberCards;

/// <summary>How a card shows its number.</summary>
public enum CardForm
{
    Digit,
    Dots,
    Things,
}

/// <summary>A card that shows a number, and belongs where others show the same one.</summary>
public sealed class CountSlot : LoosePiece
{
    public const float Width = 292, Height = 180;

    private const float Gap = 22;

    /// <summary>An empty place for a card.</summary>
    public static Picture EmptyPlace { get; } = Picture.Draw("place for a card", Width + 12, Height + 12, static p =>
    {
        p.Fill(Craft.Box(0, 0, Width + 4, Height + 4, 30), Color.White);
        p.Fill(Craft.Box(0, 0, Width - 12, Height - 12, 24), Color.Rgb(0xC9C4DC));
        p.Fill(Craft.Box(0, -5, Width - 12, Height - 22, 24), Color.Rgb(0xDDD9EC));
    });

    public int count;

    /// <summary>What it shows its number with.</summary>
    public CardForm form;

    /// <summary>The key of what it shows, in words.</summary>
    public string key = "";

    public static CountSlot Add(Node parent, CardForm form, int count, string thing, string key, Color color, Vector2 at, int order)
    {
        var face = Face(form, count, thing, color);
        var card = parent.Picture(face, at, order: order).Node;
        card.Name = $"{form} {count}";
        card.Area(new(Width, Height));
        return card.Add<CountSlot>(own => (own.form, own.count, own.key) = (form, count, key));
    }

    protected override float SecondsHome => 0.3f;

    /// <summary>Where so many cards wait side by side.</summary>
    public static IEnumerable<Vector2> Row(int cards, Vector2 middle) => Arrange.Row(cards, Width + Gap).Select(at => at + middle);

    /// <summary>What such a card looks like.</summary>
    public static Picture Face(CardForm form, int count, string thing, Color color)
    {
        var room = new Vector2(Width - 44, Height - 54);
        return form switch
        {
            CardForm.Digit => Things.Card($"{count}", color, Width, Height),
            CardForm.Dots => Things.TenFrame(count, color).On(Things.Card("", color, Width, Height), room),
            _ => Group(Pictures.Get(thing), count).On(Things.Card("", color, Width, Height), room),
        };
    }

    /// <summary>So many equal things, up to five in a row.</summary>
    private static Picture Group(Picture thing, int count)
    {
        const float Cell = 100;
        var rows = count > 3 ? 2 : 1;
        var columns = (count + rows - 1) / rows;
        return Picture.Draw($"{count} {thing.Name}", columns * Cell, rows * Cell, p =>
        {
            foreach (var place in Arrange.Rows(count, rows, new(Cell, Cell)))
                p.Draw(thing, Rect.Around(place, new(Cell - 8)));
        });
    }
}
