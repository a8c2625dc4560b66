namespace Tovana.SchoolDebug.Robot;

/// <summary>Whether a child can be wrong before it has heard in a stage what is asked. What is said of the mistake itself comes too late.</summary>
internal sealed class EarlyMistakes : Onlooker
{
    /// <summary>What was said in this stage, and from when to when if nobody cut it off.</summary>
    private readonly List<(string Line, double Start, double End)> _said = [];
    private (int Number, int Tries, int Mistakes) _stage;

    /// <summary>Whether a mistake has counted in the middle of a story. If the task is said only now, that was too early; some lectures ask in other words, and never say it.</summary>
    private bool _isDoubtful;
    private bool _wasRight, _isOver;

    /// <summary>Whether the task was said before this frame. Later the stage may ask in other words.</summary>
    private bool _isAsked;

    public EarlyMistakes(Game game, Remarks remarks) : base(game, remarks)
    {
        game.Sound.Started += sound =>
        {
            Enter();
            if (sound.Role != SoundRole.Voice)
                return;
            _said.Add((sound.Clip.Name, Now, Now + sound.Clip.Length));
            if (_isDoubtful && !_wasRight && Open?.IsTask(sound.Clip.Name) == true)
                Tell();
        };
        Watch().Forget();
    }

    public override void Conclude() => _isOver = true;

    private async Task Watch()
    {
        while (!_isOver)
        {
            await Wait.EndOfNextFrame();
            Enter();
            var (tries, mistakes) = (Lecture?.Tries ?? 0, Lecture?.Mistakes ?? 0);
            if (Stage > 0 && mistakes > _stage.Mistakes)
                Judge();
            _wasRight |= tries - mistakes > _stage.Tries - _stage.Mistakes;
            (_stage.Tries, _stage.Mistakes) = (tries, mistakes);
            _isAsked = _isAsked || _said.Exists(line => Open?.IsTask(line.Line) == true);
        }
    }

    private void Judge()
    {
        var before = _said.Where(line => line.Start < Now).ToArray();
        // Whoever was right knows what to do.
        _isDoubtful = !_wasRight && !_isAsked && before is [.., var last] && last.End > Now && Open is { } stage && !before.Any(line => stage.IsTask(line.Line));
        if (before.Length == 0 || (_isDoubtful && _said.Exists(line => Open!.IsTask(line.Line))))
            Tell();
    }

    private void Tell()
    {
        _isDoubtful = false;
        Fault(Stage, "A mistake counts before anybody has asked anything.");
    }

    private void Enter()
    {
        if (Stage == _stage.Number)
            return;
        (_stage, _isDoubtful, _wasRight, _isAsked) = ((Stage, Lecture?.Tries ?? 0, Lecture?.Mistakes ?? 0), false, false, false);
        _said.Clear();
    }
}
