namespace Tovana.Contents.Math.NumberCards;

/// <summary>A lecture in which cards with the same number belong together, on something tall.</summary>
public abstract class CardScene : Lecture
{
    /// <summary>From one place to the one below it.</summary>
    public const float Step = CountSlot.Height + 14;

    private const int PlaceOrder = 20;

    private static readonly Vector2 s_row = new(230, -395);

    /// <summary>Which cards lie in their places already, and which wait for the child.</summary>
    protected sealed record Deal(CardForm[] Given, params (CardForm Form, int Number)[] Loose);

    /// <summary>Three cards with the same number, and three empty places.</summary>
    protected static Deal AllForms(int number) => new([], (CardForm.Digit, number), (CardForm.Dots, number), (CardForm.Things, number));

    /// <summary>The picture of which so many are on a card.</summary>
    protected abstract string Thing(int number);

    /// <summary>The key of what a card shows.</summary>
    protected abstract string Words(CardForm form, int number);

    /// <summary>Lays out the cards, and three places one below the other.</summary>
    /// <param name="carrier">What has the places.</param>
    /// <param name="lowest">Where the last of them is on it.</param>
    protected void Lay(Deal deal, Color color, CardRound stage, Node carrier, Vector2 lowest)
    {
        Vector2[] spots = [.. Enumerable.Range(0, 3).Select(i => lowest + new Vector2(0, (2 - i) * Step))];
        foreach (var (form, spot) in deal.Given.Zip(spots))
            carrier.Picture(CountSlot.Face(form, stage.target, Thing(stage.target), color), spot, CountSlot.Height + (2 * Things.ShadowMargin), PlaceOrder);
        stage.places = [.. spots.Skip(deal.Given.Length).Select(spot => Place(carrier, spot))];
        stage.cards = [.. CountSlot.Row(deal.Loose.Length, s_row).Zip(Game.Current.Random.Shuffle(deal.Loose), (at, card) =>
            CountSlot.Add(stage.Node, card.Form, card.Number, Thing(card.Number), Words(card.Form, card.Number), color, at, order: 50))];
    }

    private static DropPlace Place(Node carrier, Vector2 at)
    {
        var place = carrier.Picture(CountSlot.EmptyPlace, at, order: PlaceOrder).Node;
        place.Area(new(CountSlot.Width + 60, Step));
        return place.Add<DropPlace>();
    }
}
