using Tovana.Common.Script.BaseFramework.Lecture.Scenes;

namespace Tovana.Common.Script.BaseFramework.Lecture.Stage;

/// <content>Explains and counts things while they show that they are meant.</content>
public partial class StageBase
{
    private const float Swelling = 1.2f, ShortestSwelling = 0.4f, LongestSwelling = 1;

    /// <summary>After this share of a line the last thing that it brings is there.</summary>
    private const float ShareOfComing = 0.8f;

    /// <summary>Says a line while things swell one after the other, spread over its length.</summary>
    protected Task Explain(string soundKey, params IReadOnlyList<Node> things) => ExplainGroups(soundKey, [.. things.Select(static thing => new[] { thing })]);

    /// <summary>The same where several things swell together: the three, the one, and the sign with the four.</summary>
    protected async Task ExplainGroups(string soundKey, params IReadOnlyList<IEnumerable<Node>> groups)
    {
        Ending.ThrowIfCancellationRequested();
        var seconds = SoundLoader.PlayFromKey(soundKey);
        var each = seconds / System.Math.Max(1, groups.Count);
        // Twice and calmly, where there's time for it.
        var (length, times) = (System.Math.Clamp(each / 2, ShortestSwelling, LongestSwelling), each < 2 * ShortestSwelling ? 1 : 2);
        foreach (var group in groups)
        {
            foreach (var thing in group)
                thing.Pulse(Swelling, length, times);
            await Pause(each);
        }
        if (groups.Count == 0)
            await Pause(seconds);
    }

    /// <summary>
    /// Says a line while the things that it tells of come up one after the other. Where something has to be said or shown before the child's turn, nothing
    /// lies there in vain meanwhile.
    /// </summary>
    /// <param name="things">They were switched off when the stage was made.</param>
    protected async Task BringIn(string soundKey, IReadOnlyList<Node> things)
    {
        Ending.ThrowIfCancellationRequested();
        var rest = SoundLoader.PlayFromKey(soundKey);
        var apart = rest * ShareOfComing / System.Math.Max(1, things.Count - 1);
        foreach (var (i, thing) in things.Index())
        {
            if (i > 0)
            {
                await Pause(apart);
                rest -= apart;
            }
            thing.PopUp();
        }
        await Pause(rest);
    }

    /// <summary>Says a number at each thing, going on from those that were counted before.</summary>
    /// <param name="apart">The seconds from one number to the next, at least: so that a child can count along.</param>
    protected async Task CountAloud(IEnumerable<Node> things, int from = 0, float apart = 0)
    {
        foreach (var thing in things)
        {
            thing.Pulse(Swelling);
            await Pause(MathF.Max(apart, SpokenNumber.Say(++from)));
        }
    }

    /// <summary>Says a number, while its numeral swells at the tens, and again at the ones.</summary>
    protected async Task SayNumber(int number, Numeral numeral)
    {
        var (said, length) = (0f, SpokenNumber.Say(number));
        foreach (var (_, start) in SpokenNumber.Parts(number))
        {
            await Pause(start - said);
            said = start;
            numeral.Node.Pulse(1.5f, 0.3f);
        }
        await Pause(length - said);
    }
}
