namespace Tovana.Contents.Exp;

/// <summary>A card from which a robot learns, or with which it is tested.</summary>
/// <param name="Says">What the robot sees there.</param>
/// <param name="Reason">Why it doesn't belong to another kind.</param>
internal sealed record FarmCard(FarmKind Kind, Picture Look, string Says, string Reason = "")
{
    private const float Apart = 12;

    /// <summary>Deals cards into a row.</summary>
    /// <param name="places">How many lie there at a time.</param>
    public static CardTable Deal(Node parent, IReadOnlyList<FarmCard> deck, int places, Vector2 middle, int order) => parent.Add<CardTable>(table => (table.cards, table.places) =
        ([.. deck.Select(one => LessonCard.Add(parent, one.Look, one.Kind, one.Says, one.Reason, order))],
        [.. Arrange.Row(places, FarmPhotos.CardSize.X + (places > 4 ? Apart : 4 * Apart)).Select(at => at + middle)]));
}
