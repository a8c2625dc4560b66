namespace Tovana.SchoolDebug.Robot;

/// <summary>Whether the voice lets go of what a right answer has settled: a task, its reminder, or the reason of a mistake. Whoever errs again may hear the same reason to its end.</summary>
internal sealed class LastingWords : Onlooker
{
    /// <summary>So much more of a line may be heard after an answer.</summary>
    private const double Patience = 3.5;

    private readonly List<(Playback Line, double Start)> _lines = [];
    private readonly List<(int Stage, double Start, double Time)> _answers = [];
    private int _stage, _hits;
    private double _touch;

    /// <summary>Where the child plays freely, friends go on telling what they would like.</summary>
    private readonly HashSet<int> _free = [];

    public LastingWords(Game game, Remarks remarks, Robot robot) : base(game, remarks)
    {
        game.Sound.Started += sound =>
        {
            if (sound is { Role: SoundRole.Voice, Clip.IsSpeech: true })
                _lines.Add((sound, Now));
        };
        robot.Touching += _ =>
        {
            (_stage, _hits, _touch) = (Stage, Hits, Now);
            if (game.Scenes.FindAll<IKnowsNextMoves>().SelectMany(static part => part.NextMoves()).Any(static move => move is Move.Confirm))
                _free.Add(_stage);
        };
        robot.Touched += touch =>
        {
            if (!touch.IsLastStraw && Stage == _stage && Hits > _hits)
                _answers.Add((_stage, _touch, Now - Robot.SecondsOfAnAnswer));
        };
    }

    private int Hits => Lecture is { } lecture ? lecture.Tries - lecture.Mistakes : 0;

    public override void Conclude()
    {
        foreach (var (line, start) in _lines)
        {
            var end = start + (line.Position / line.Clip.Rate);
            foreach (var (stage, touch, time) in _answers)
                if (!_free.Contains(stage) && start < touch && end > time + Patience)
                    Fault(stage, $"\"{line.Clip.Name}\" is said on for {end - time:0.0} s after a right answer.");
        }
    }
}
