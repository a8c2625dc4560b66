namespace Tovana.SchoolDebug.Robot;

/// <summary>Whether a child who has erred can go on as soon as nothing is shown any more. It needn't hear out why it was wrong.</summary>
internal sealed class LongRefusals : Onlooker
{
    /// <summary>So long it may wait, and see nothing new: where it could speak, the microphone rests until the reason is over.</summary>
    private const double Patience = 3;

    private const int FramesBetweenLooks = 10;

    /// <summary>What moves all the time, such as clouds.</summary>
    private HashSet<object> _restless = [];
    private (int Stage, int Mistakes) _before;
    private bool _isOver;

    public LongRefusals(Game game, Remarks remarks, Robot robot) : base(game, remarks)
    {
        robot.Touching += _ =>
        {
            _before = (Stage, Lecture?.Mistakes ?? 0);
            FindRestless().Forget();
        };
        robot.Touched += _ =>
        {
            if (Stage == _before.Stage && Lecture is { IsOpen: false } lecture && lecture.Mistakes > _before.Mistakes)
                Watch(Stage).Forget();
        };
    }

    // A scene that is over must leave memory.
    public override void Conclude()
    {
        _isOver = true;
        _restless.Clear();
    }

    private async Task FindRestless()
    {
        var before = Glance.At(Game);
        await Wait.Frames(2);
        _restless = [.. Glance.At(Game).ChangedSince(before)];
    }

    private async Task Watch(int stage)
    {
        var (before, lastShow, tries) = (Glance.At(Game), Now, Lecture?.Tries);
        // A quick child has answered again before this looks, and then the turn may be over.
        while (!_isOver && Stage == stage && Lecture is { IsOpen: false } lecture && lecture.Tries == tries)
        {
            await Wait.Frames(FramesBetweenLooks);
            var now = Glance.At(Game);
            if (now.ChangedSince(before).Any(part => !_restless.Contains(part)))
                lastShow = Now;
            before = now;
        }
        if (!_isOver && Stage == stage && Now - lastShow is > Patience and var seconds)
            Fault(stage, $"A child who has erred can't go on for {seconds:0.0} s, and sees nothing new.");
    }
}
