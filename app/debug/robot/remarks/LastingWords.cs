namespace Tovana.SchoolDebug.Robot;

/// <summary>Whether the voice lets go of what a right answer has settled: the task, or what was said of a mistake.</summary>
internal sealed class LastingWords : Onlooker
{
    /// <summary>So much more of a line may be heard after an answer.</summary>
    private const double Patience = 0.7;

    /// <summary>What was still being said after a right answer, and how much of it had been heard then.</summary>
    private readonly List<(int Stage, Playback Line, double Heard)> _lasting = [];
    private Playback? _said, _settled;
    private (int Stage, int Hits, int Mistakes) _before;
    private bool _hasErred;

    public LastingWords(Game game, Remarks remarks, Robot robot) : base(game, remarks)
    {
        game.Sound.Started += sound => _said = sound is { Role: SoundRole.Voice, Clip.IsSpeech: true } ? sound : _said;
        robot.Touching += _ =>
        {
            _hasErred &= Stage == _before.Stage;
            _before = (Stage, Hits, Lecture?.Mistakes ?? 0);
            _settled = _said is { HasEnded: false } line && (_hasErred || Open?.IsTask(line.Clip.Name) == true) && !IsFree ? line : null;
        };
        robot.Touched += touch =>
        {
            if (Hits > _before.Hits && _settled is { } line && Stage == _before.Stage && !touch.IsLastStraw)
                _lasting.Add((Stage, line, HeardOf(line) - Robot.SecondsOfAnAnswer));
            _hasErred = Hits == _before.Hits && (_hasErred || Lecture?.Mistakes > _before.Mistakes);
        };
    }

    private int Hits => Lecture is { } lecture ? lecture.Tries - lecture.Mistakes : 0;

    /// <summary>Where the child plays freely, friends go on telling what they would like.</summary>
    private bool IsFree => Game.Scenes.FindAll<IKnowsNextMoves>().SelectMany(static part => part.NextMoves()).Any(static move => move is Move.Confirm);

    public override void Conclude()
    {
        foreach (var (stage, line, heard) in _lasting)
            if (HeardOf(line) - heard is > Patience and var seconds)
                Fault(stage, $"\"{line.Clip.Name}\" is said on for {seconds:0.0} s after a right answer.");
    }

    private static double HeardOf(Playback line) => line.Position / line.Clip.Rate;
}
