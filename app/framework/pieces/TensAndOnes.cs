namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>Things that are many: they go into lines of ten and a rest, so that one sees their number.</summary>
public sealed class TensAndOnes : Component
{
    private const int Ten = 10;
    private const float FlySeconds = 0.5f, Between = 0.04f, RestGap = 0.35f;

    private IReadOnlyList<Node> _things = [];

    /// <summary>The full lines, from above.</summary>
    public IReadOnlyList<IReadOnlyList<Node>> Tens => [.. _things.Take(_things.Count / Ten * Ten).Chunk(Ten)];

    /// <summary>What is left over.</summary>
    public IReadOnlyList<Node> Ones => [.. _things.Skip(_things.Count / Ten * Ten)];

    /// <summary>Where things of a number lie, seen from the middle of all: lines of ten, and the rest a little below.</summary>
    public static IReadOnlyList<Vector2> Places(int count, float step)
    {
        var (tens, ones) = Math.DivRem(count, Ten);
        var rows = tens + (ones > 0 ? 1 : 0);
        var height = rows - 1 + (tens > 0 && ones > 0 ? RestGap : 0);
        return [.. Enumerable.Range(0, count).Select(i =>
            new Vector2((i % Ten) - ((Math.Min(count, Ten) - 1) / 2f), (height / 2) - (i / Ten) - (tens > 0 && i >= tens * Ten ? RestGap : 0)) * step)];
    }

    /// <summary>Lets the things fly into their lines around this node's place.</summary>
    public async Task LineUp(IReadOnlyList<Node> things, float step)
    {
        _things = things;
        var places = Places(things.Count, step);
        Tween? last = null;
        for (var i = 0; i < things.Count; i++)
            last = things[i].MoveTo(Node.ToWorld(new Vector3(places[i], 0)), FlySeconds).Ease(Ease.InOutQuad).After(i * Between);
        if (last is not null)
            await last.Finished(Lifetime.Token);
    }

    /// <summary>Says how many there are; the tens swell at their word, and so do the ones.</summary>
    public async Task Read()
    {
        var (said, length) = (0f, SpokenNumber.Say(_things.Count));
        foreach (var (value, start) in SpokenNumber.Parts(_things.Count))
        {
            await Wait.Seconds(start - said, Lifetime.Token);
            said = start;
            foreach (var thing in value >= Ten ? _things.Take(value) : _things.TakeLast(value))
                thing.Pulse();
        }
        await Wait.Seconds(length - said, Lifetime.Token);
    }
}
