namespace Tovana.SchoolDebug.Robot;

/// <summary>Whether a child hears what it is asked, and every line to its end.</summary>
internal sealed class HeardLines : Onlooker
{
    /// <summary>So much of a line, or of its silence at the end, may be missing.</summary>
    private const double Unheard = 0.4;

    /// <summary>A touch that ends as a line begins has nothing to do with it.</summary>
    private const double Begun = 0.1;

    /// <summary>So soon a mistake hears its reason, whatever was begun meanwhile.</summary>
    private const double Reply = 0.4;

    /// <summary>The task may come together with the child's turn.</summary>
    private const double LatestTask = 1;

    private readonly List<Line> _lines = [];
    private readonly List<(double Start, double End)> _touches = [];

    /// <summary>Answers that count later than they were touched: a quick child is ahead.</summary>
    private readonly List<double> _early = [];
    private int _tries;
    private double? _firstTurn;
    private bool _wasAsked;

    public HeardLines(Game game, Remarks remarks, Robot robot) : base(game, remarks)
    {
        game.Sound.Started += Hear;
        robot.Touching += _ => _touches.Add((Now, double.PositiveInfinity));
        robot.Touched += _ => LetGo(Now - Robot.SecondsOfAnAnswer);
        robot.Looked += _ =>
        {
            LetGo(Now);
            Ask();
        };
    }

    public override void Conclude()
    {
        for (var i = 0; i < _lines.Count; i++)
        {
            var line = _lines[i];
            if (!line.IsSpeech)
                continue;
            if (line.IsCutOff && !_touches.Exists(touch => (touch.Start > line.Start || touch.End > Math.Min(line.Start + Begun, line.End - Reply)) && touch.Start <= line.End + Begun) && !_early.Exists(time => Math.Abs(time - line.End) < Begun))
                Fault(line.Stage, $"\"{line.Text}\" is cut off after {line.Heard:0.0} of {line.Length:0.0} s, though nobody touched anything.");
            // Several who begin in the same moment speak in chorus.
            foreach (var other in _lines.Skip(i + 1).Where(other => other.Start > line.Start || other.Sound.Clip.Voice == line.Sound.Clip.Voice))
                if (other.IsSpeech && Math.Min(line.End, other.End) - other.Start > Unheard)
                    Fault(other.Stage, $"\"{line.Text}\" and \"{other.Text}\" are said at once.");
        }
    }

    private void Hear(Playback sound)
    {
        var tries = Lecture?.Tries ?? 0;
        if (tries > _tries)
            _early.Add(Now);
        _tries = tries;
        if (sound.Role == SoundRole.Voice)
            _lines.Add(new Line(sound, Now, Stage));
    }

    /// <summary>The finger is up again, if it was down: a stroke goes on for a while.</summary>
    private void LetGo(double time)
    {
        if (_touches is [.., (var start, double.PositiveInfinity)])
            _touches[^1] = (start, time);
    }

    private void Ask()
    {
        _firstTurn ??= Now;
        if (_wasAsked || Now < _firstTurn + LatestTask)
            return;
        _wasAsked = true;
        if (!_lines.Exists(line => line.Start <= _firstTurn + LatestTask))
            Fault(Stage, "The child's first turn comes, and nobody has said what to do.");
    }

    private sealed record Line(Playback Sound, double Start, int Stage)
    {
        public string Text => Sound.Clip.Name;
        public bool IsSpeech => Sound.Clip.IsSpeech;
        public double Length => Sound.Clip.Length;
        public double Heard => Sound.Position / Sound.Clip.Rate;
        public double End => Start + Heard;
        public bool IsCutOff => Sound.HasEnded && Length - Heard > Unheard;
    }
}
