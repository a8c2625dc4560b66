namespace Tovana.Modules.PairCards;

/// <summary>Two that belong together are touched one after the other. Whoever carries the one to the other means both.</summary>
public static class CarriedTogether
{
    /// <param name="first">Which one is chosen already, if any.</param>
    public static IDisposable Listen(ClickableObject thing, IReadOnlyList<ClickableObject> all, Func<ClickableObject?> first) =>
        thing.Node.GetOrAdd<PointerUpTrigger>().Events.Subscribe(up => Join(thing, all, first(), up));

    private static void Join(ClickableObject carried, IReadOnlyList<ClickableObject> all, ClickableObject? first, PointerEvent up)
    {
        var partner = all.FirstOrDefault(other => other != carried && other.IsRunning && other.Node.Get<Collider>()?.Contains(up.WorldPosition.AsVector2()) == true);
        if (partner is null || (first is not null && first != carried && first != partner))
            return;
        if (first != carried)
            carried.OnPointerClick(up);
        if (first != partner)
            partner.OnPointerClick(up);
    }
}
