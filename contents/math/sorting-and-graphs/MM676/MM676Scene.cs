using Tovana.Contents.Math.MM675;

namespace Tovana.Contents.Math.MM676;

/// <summary>Other animals, counted with numbers alone, in a graph whose bars lie.</summary>
public sealed class MM676Scene : MM675Scene
{
    protected override Herd[][] Herds =>
    [
        [Cows(5), Sheep(3)], [Ducks(4), Horses(6)],
        [Cows(3), Sheep(6), Ducks(4)], [Horses(4), Ducks(7), Cows(2)],
        [Sheep(4), Ducks(7), Horses(2)], [Cows(6), Horses(3), Sheep(5)],
    ];

    protected override Backdrop[] Places => [Backdrops.Meadow.In(Season.Autumn), Backdrops.FarmYard.In(Season.Summer), Backdrops.Meadow.In(Season.Spring).At(Daytime.Evening)];

    protected override (GraphLook Graph, int Marks) Look => (new(7, 72, Lies: true, HasNumbers: true), 0);

    protected override float RestBeforeBars => 2.15f;

    private static Herd Cows(int count) => new("cow", count, Colors.Red, 200);

    private static Herd Sheep(int count) => new("sheep", count, Colors.Blue, 165);

    private static Herd Ducks(int count) => new("duck", count, Colors.Green, 145);

    private static Herd Horses(int count) => new("horse", count, Colors.Brown, 215);
}
