namespace Tovana.Modules.Common.BrovanBase;

/// <summary>
/// Cards with things to try out, one after the other and in any order: <c>await cards.Choose(task, Visit)</c>. None is a mistake, and what was tried is gone.
/// </summary>
public sealed class TrialCards : Component
{
    private const float Hidden = -860, Shown = -400, Size = 240, Height = 260, Apart = 320, MoveSeconds = 0.5f;
    private const int Order = 200;

    /// <summary>Whether the question waits until the cards have come.</summary>
    public bool asksWhenThere;

    private Node[] _cards = [];

    /// <summary>Whether there is something left to try.</summary>
    public bool HasMore => _cards.Any(static card => card.IsSwitchedOn);

    /// <param name="stage">The stage in which things are tried.</param>
    /// <param name="things">Hand and robot try them in this order, so what works best comes last. They lie elsewhere in every play.</param>
    public static TrialCards Add(Node stage, params IReadOnlyList<Picture> things)
    {
        var row = new Node("things to try", stage) { LocalPosition = new(0, Hidden, 0) };
        var places = Game.Current.Random.Shuffle(Arrange.Row(things.Count, Apart));
        return row.Add<TrialCards>(cards => cards._cards = [.. things.Zip(places, (thing, at) => row.Picture(thing.OnCard(Colors.Orange, Size, Size), at, Height, Order).Node)]);
    }

    /// <summary>Asks what to try next, and gives its number, counted from 0 as the things were given.</summary>
    /// <param name="task">The key of the question.</param>
    public async Task<int> Choose(string task, CancellationToken token)
    {
        SoundLoader.PlaySfxFromKey(Mission_SoundKey.c0162_02_maptile_02);
        Node.MoveLocalYTo(Shown, MoveSeconds).Ease(Ease.OutBack);
        if (asksWhenThere)
            await Wait.Seconds(MoveSeconds, token);
        SoundLoader.PlayFromKey(task);
        if (!asksWhenThere)
            await Wait.Seconds(MoveSeconds, token);
        var chosen = await Node.FindAbove<StageBase>()!.Choose([.. _cards.Where(static card => card.IsSwitchedOn)], task, token);
        SoundLoader.PlaySfxFromKey(Mission_SoundKey.c0262_01_waterpop);
        Node.MoveLocalYTo(Hidden, MoveSeconds).Ease(Ease.InBack);
        await Wait.Seconds(MoveSeconds, token);
        chosen.IsSwitchedOn = false;
        return Array.IndexOf(_cards, chosen);
    }
}
