namespace Tovana.Bench;

/// <summary>A scene to measure: builds itself, and says what happens before each frame.</summary>
internal sealed record BenchScene(string Name, Func<Game, Action> Build);
