namespace Tovana.SchoolDebug.Robot;

/// <summary>Whether a child can be wrong before anybody has said a word in a stage. What is said of the mistake itself comes too late.</summary>
internal sealed class EarlyMistakes : Onlooker
{
    private (int Number, int Mistakes) _stage;
    private double _firstWord = double.PositiveInfinity;
    private bool _isOver;

    public EarlyMistakes(Game game, Remarks remarks) : base(game, remarks)
    {
        game.Sound.Started += sound =>
        {
            Enter();
            if (sound.Role == SoundRole.Voice)
                _firstWord = Math.Min(_firstWord, Now);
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
            var mistakes = Lecture?.Mistakes ?? 0;
            if (Stage > 0 && mistakes > _stage.Mistakes && _firstWord >= Now)
                Fault(Stage, "A mistake counts before anybody has asked anything.");
            _stage.Mistakes = mistakes;
        }
    }

    private void Enter()
    {
        if (Stage != _stage.Number)
            (_stage, _firstWord) = ((Stage, Lecture?.Mistakes ?? 0), double.PositiveInfinity);
    }
}
