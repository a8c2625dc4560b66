using Tovana.SchoolDebug.Playground;

namespace Tovana.App.Tests;

public sealed class PlaygroundTests
{
    /// <summary>Everything at once: a voice that takes its time, three drags, a list and a button, and two runs from one seed that show the same.</summary>
    [Fact]
    public void TheSameTouchesGiveTheSamePictures()
    {
        var first = Play();
        Assert.Equal(first, Play());
        Assert.Equal(first.Count, first.Distinct().Count());
    }

    private static List<string> Play()
    {
        using var game = new Game(new GameOptions { Seed = 7 });
        using var here = game.Enter();
        game.Log.Received += static line => Assert.False(line.IsFailure, line.Text);
        Playground.AddTo(game);
        var loading = game.Scenes.Load(Playground.SceneName);
        Assert.True(game.StepUntil(() => loading.IsCompleted && game.Scenes.Find<Playground>()!.Things.Count == 3));
        var playground = game.Scenes.Find<Playground>()!;
        var pictures = new List<string>();

        // While the friend talks, nothing can be moved.
        Drag(game, playground.Things[0].Home, new(360, -200));
        Assert.False(playground.Things[0].IsInBasket);
        Look();

        // The list brings something new in the place of the oldest.
        var oldest = playground.Things[0];
        Touch(game, game.Input.Tap(new(1790, 600)));
        Assert.DoesNotContain(oldest, playground.Things);
        Assert.True(game.StepUntil(() => playground.IsOpen));
        Look();

        foreach (var thing in playground.Things.ToArray())
            Drag(game, thing.Home, new(360, -200));
        Assert.All(playground.Things, static thing => Assert.True(thing.IsInBasket));
        Assert.True(game.StepUntil(() => playground.IsOpen));
        Look();

        Touch(game, game.Input.Tap(new(110, 970)));
        Assert.All(playground.Things, static thing => Assert.False(thing.IsInBasket));
        Look();
        return pictures;

        void Look()
        {
            using var picture = game.Screen.TakePicture(270);
            pictures.Add(Convert.ToHexString(System.Security.Cryptography.SHA256.HashData(picture.ToPng())));
        }
    }

    /// <summary>Drags from one place of the world to another.</summary>
    private static void Drag(Game game, Vector2 from, Vector2 to) =>
        Touch(game, game.Input.Drag(from + (game.Screen.Size / 2), to + (game.Screen.Size / 2)));

    private static void Touch(Game game, Task gesture)
    {
        Assert.True(game.StepUntil(() => gesture.IsCompleted));
        for (var i = 0; i < 40; i++)
            game.Step();
    }
}
