namespace Tovana.SchoolDebug.Robot;

/// <summary>Whether the voice lets go of what an answer has settled: a right one the task, or what was said of a mistake, and a mistake what was said of something right.</summary>
internal sealed class LastingWords : Onlooker
{
    /// <summary>So much more of a line may be heard after an answer.</summary>
    private const double Patience = 0.7;

    /// <summary>What was still being said after an answer, and how much of it had been heard then.</summary>
    private readonly List<(int Stage, string Answer, Playback Line, double Heard)> _lasting = [];
    private Playback? _said, _line;
    private bool _isTask;

    /// <summary>Whether the last answer in this stage was right; null before the first one.</summary>
    private bool? _wasRight;
    private (int Stage, int Hits, int Mistakes) _before;

    public LastingWords(Game game, Remarks remarks, Robot robot) : base(game, remarks)
    {
        game.Sound.Started += sound => _said = sound is { Role: SoundRole.Voice, Clip.IsSpeech: true } ? sound : _said;
        robot.Touching += _ =>
        {
            _wasRight = Stage == _before.Stage ? _wasRight : null;
            _before = (Stage, Hits, Lecture?.Mistakes ?? 0);
            _line = _said is { HasEnded: false } line && !IsFree ? line : null;
            _isTask = _line is not null && Open?.IsTask(_line.Clip.Name) == true;
        };
        robot.Touched += touch =>
        {
            var (isRight, isWrong) = (Hits > _before.Hits, Lecture?.Mistakes > _before.Mistakes);
            if ((isRight ? _isTask || _wasRight == false : isWrong && !_isTask && _wasRight == true) && _line is { } line && Stage == _before.Stage && !touch.IsLastStraw)
                _lasting.Add((Stage, isRight ? "right answer" : "mistake", line, HeardOf(line) - Robot.SecondsOfAnAnswer));
            _wasRight = isRight ? true : isWrong ? false : _wasRight;
        };
    }

    private int Hits => Lecture is { } lecture ? lecture.Tries - lecture.Mistakes : 0;

    /// <summary>Where the child plays freely, friends go on telling what they would like.</summary>
    private bool IsFree => Game.Scenes.FindAll<IKnowsNextMoves>().SelectMany(static part => part.NextMoves()).Any(static move => move is Move.Confirm);

    public override void Conclude()
    {
        foreach (var (stage, answer, line, heard) in _lasting)
            if (HeardOf(line) - heard is > Patience and var seconds)
                Fault(stage, $"\"{line.Clip.Name}\" is said on for {seconds:0.0} s after a {answer}.");
    }

    private static double HeardOf(Playback line) => line.Position / line.Clip.Rate;
}
