namespace Tovana.Contents.Math.MN481;

/// <content>Tells whoever goes on with another number, or leaves one out, in which order they come.</content>
public abstract partial class MN481_BaseStage
{
    /// <summary>The dot that the child has reached last.</summary>
    private PathDot? _before;

    /// <summary>The dots since the last goal that a line has passed by.</summary>
    private readonly List<PathDot> _leftOut = [];

    /// <summary>What was said last about the order of two numbers.</summary>
    private string _order = "";

    /// <summary>Whoever begins at a goal counts on in steps, and may touch the next one. All others go from number to number.</summary>
    private bool LeavesOut(PathDot dot) => IsAhead(dot) && !(CountsInSteps && dot.index == dotController.targetNumberIndex);

    private bool IsAhead(PathDot dot) => ShowsAll && dot.index > dotController.CurrentDot?.index + 1;

    private void ShowNext()
    {
        SoundLoader.PlaySfxFromKey(DotSounds.Dot);
        dotController.NextDot?.Node.Pulse(1.3f, 0.8f, 2);
    }

    /// <summary>Whoever touches a later number, begins a line there, or ends one beside all numbers, sees and hears which one comes next. The second time the hand shows the way there.</summary>
    private async Task AskForNext()
    {
        ShowNext();
        if (!ShowsAll || dotController is not { CurrentDot: { } current, NextDot: { } next })
        {
            SoundLoader.PlayFromKeyIfNonePlaying(HasBegun ? lines.Hint : TaskKey);
            return;
        }
        var number = NumberWords.Of(next.number);
        var order = CountsInSteps && current.IsGoal
            ? $"Count {NumberWords.Of(dotController.step)} more, and begin with {number}!"
            : $"After {NumberWords.Of(current.number)} comes {number}.";
        await SoundLoader.LearnReasons((order, $"Find number {number}, and go there first!"));
        // A quick child is farther already.
        if (next != dotController.NextDot)
            return;
        SoundLoader.PlayFromKeyIfNonePlaying(order);
        if (order == _order)
            await ShowNextMove(Visit);
        _order = order;
    }

    /// <summary>The dots that a line has passed by on its way here. Whoever goes from goal to goal leaves out none.</summary>
    private IEnumerable<PathDot> LeftOutBefore(PathDot dot)
    {
        var before = _before ?? dotController.Dots[0];
        return ShowsAll && !(before.IsGoal && dot.IsGoal) ? dotController.Dots.Take(dot.index).Skip(before.index + 1) : [];
    }

    /// <summary>They belong to the line all the same, and nothing is to be mended, but they have to be counted.</summary>
    private async Task Name(PathDot[] leftOut, PathDot goal)
    {
        string[] numbers = [.. leftOut.Select(static dot => NumberWords.Of(dot.number))];
        var reason = numbers.Length == 1 ? $"Number {numbers[0]} was on the way, too!" : $"{string.Join(", ", numbers[..^1])} and {numbers[^1]} were on the way, too!";
        reason = char.ToUpperInvariant(reason[0]) + reason[1..];
        await SoundLoader.LearnReasons((reason, "Go from number to number, and count them all!"));
        // A quick child is farther already.
        if (dotController.CurrentDot != goal)
            return;
        foreach (var dot in leftOut)
            dot.Node.Pulse(1.3f, 0.8f, 2);
        await Say(reason);
    }
}
