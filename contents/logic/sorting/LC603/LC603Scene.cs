/*
 * Builds one tall house in the shared world, then a stage for each floor and a closing stage that
 * shows the whole house again. House and windows are made outside the stages, since the
 * camera-like moves of LC603_Building need all floors at once and the closing stage shows them
 * filled; only the cards and the effect hang on a stage's own node. The index in s_floors ties
 * wall, windows and stage together, with the lowest floor first. LC603_Stage relies on order: the
 * last window is the empty one, and the first choice is the right answer.
 */
namespace Tovana.Contents.Logic.LC603;

/// <summary>A tall house. On each floor three animals look out that have something in common, and a fourth one like them is looked for.</summary>
public sealed class LC603Scene : Lecture
{
    private const float CardWidth = 260, CardHeight = 250, CardX = 230, CardY = -385;

    /// <summary>Where the windows of each floor are.</summary>
    private static readonly Vector2[] s_places = Arrange.Rows(4, 2, new(660, 318));

    /// <summary>
    /// The order matters beyond the story: LC603_Stage gives the first resident of floor 4, the
    /// lion, a shake of its own, so moving that row or its first animal means changing the stage,
    /// too.
    /// </summary>
    private static readonly (Color Wall, string[] Residents, string Fourth, string Stranger, string Call, string First, string Question, string Result, string Wrong)[] s_floors =
    [
        (Color.Rgb(0xBFE3F5), ["duck", "owl", "chicken"], "penguin", "rabbit", LC603_SoundKey.call_1, LC603_SoundKey.first_1, LC603_SoundKey.kr_l_na_82_04, LC603_SoundKey.result_1, LC603_SoundKey.wrong_1),
        (Color.Rgb(0x9FDCD6), ["fish", "whale", "shark"], "squid", "cat", LC603_SoundKey.call_2, LC603_SoundKey.first_2, LC603_SoundKey.who_2, LC603_SoundKey.result_2, LC603_SoundKey.wrong_2),
        (Color.Rgb(0xCDE8A6), ["bee", "butterfly", "ladybug"], "dragonfly", "mouse", LC603_SoundKey.call_3, LC603_SoundKey.first_3, LC603_SoundKey.who_3, LC603_SoundKey.result_3, LC603_SoundKey.wrong_3),
        (Color.Rgb(0xFFE3A3), ["cow", "pig", "sheep"], "horse", "polar bear", LC603_SoundKey.call_4, LC603_SoundKey.first_4, LC603_SoundKey.who_4, LC603_SoundKey.result_4, LC603_SoundKey.wrong_4),
        (Color.Rgb(0xFFC9A3), ["lion", "elephant", "giraffe"], "zebra", "chicken", LC603_SoundKey.call_5, LC603_SoundKey.first_5, LC603_SoundKey.who_5, LC603_SoundKey.result_5, LC603_SoundKey.wrong_5),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<FennikNormalEntry, FennikNormalShareData, StageBase>(Code);
        scene.Entry.isStartBgm = true;
        Backdrops.Pasture.AddTo(scene.Share.World);
        var house = LC603_Building.Add(scene.Share.World, [.. s_floors.Select(static floor => floor.Wall)]);
        foreach (var (i, floor) in s_floors.Index())
        {
            // The fourth animal is appended so that it ends up in windows[^1], which the stage
            // treats as empty until the answer is found. Zip stops at the four places, so with a
            // fourth resident in the table the animal looked for would get no window.
            LC603_Window[] windows = [.. floor.Residents.Append(floor.Fourth).Zip(s_places, (animal, place) => LC603_Window.Add(house.Floors[i], Animals.Get(animal), place, floor.Wall.Darker(0.35f)))];
            scene.Stage<LC603_Stage>(stage =>
            {
                (stage.buildingRoot, stage.floor, stage.windows) = (house, i, windows);
                (stage.call, stage.first, stage.question, stage.result, stage.wrong) = (floor.Call, floor.First, floor.Question, floor.Result, floor.Wrong);
                // The right one has to stay at index 0, because Answer reads it there; the stage
                // mixes only the positions on the screen.
                stage.choices = [Card(stage.Node, floor.Fourth, -CardX), Card(stage.Node, floor.Stranger, CardX)];
                stage.openEffect = stage.Node.Effect(Particles.Clear, order: 90);
            });
        }
        scene.Stage<LC603_Closing>(stage => stage.buildingRoot = house);
    }

    private static Node Card(Node parent, string animal, float x)
    {
        const float Room = 190;
        var (card, figure) = (Things.Card("", Colors.Purple, CardWidth, CardHeight), Animals.Get(animal));
        var node = parent.Picture(card, new(x, CardY), order: 50).Node;
        node.Name = animal;
        node.Area(new(CardWidth, CardHeight));
        var whole = figure.ToSprite();
        // The longer side fills the room and the other keeps its proportion: a picture of 380 by
        // 190 gets the factor 0.5 and becomes 190 by 95.
        var size = Room / MathF.Max(whole.Picture!.Size.X, whole.Picture.Size.Y);
        // A figure is placed by its pivot, not its middle, so it is moved sideways by the
        // difference. With a pivot at 0.6 and a scaled width of 190 that is 19 to the right, which
        // leaves 95 on either side of the card's middle.
        node.Figure(figure, new((whole.Pivot.X - 0.5f) * whole.Picture.Size.X * size, -Room / 2), size, order: 51);
        return node;
    }
}
