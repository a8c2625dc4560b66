namespace Tovana.Engine.Tests;

/// <summary>A game for each test, current on its thread.</summary>
public abstract class GameTests : IDisposable
{
    private readonly Game.Scope _here;

    protected GameTests()
    {
        Game = new Game();
        _here = Game.Enter();
        Game.Log.Received += line =>
        {
            if (line.IsFailure)
                Failures.Add(line);
        };
    }

    protected Game Game { get; }
    protected List<LogLine> Failures { get; } = [];

    public void Dispose()
    {
        _here.Dispose();
        Game.Dispose();
        GC.SuppressFinalize(this);
    }

    protected void Run(float seconds)
    {
        for (var end = Game.Clock.Time + seconds; Game.Clock.Time < end - 0.001;)
            Game.Step();
    }
}
