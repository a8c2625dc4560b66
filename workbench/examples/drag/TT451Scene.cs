/*
 * Sets up a lecture with one stage for each entry of s_steps: three pictures lie on the left, and
 * the wanted ones go into a basket on the right. Build only arranges nodes and rules, while
 * Example_Sequence speaks and reacts to what is carried.
 */
namespace Tovana.Modules.Common.Ruskel.Examples.Drag;

/// <summary>The smallest lecture in which things are carried, to begin a new one with.</summary>
public sealed class TT451Scene : Lecture
{
    private static readonly (string Wanted, string Other, string Task)[] s_steps =
    [
        ("red apple", "teddy bear", TT451_SoundKey.Fruit),
        ("soccer ball", "carrot", TT451_SoundKey.Toys),
    ];

    public override string Title => "Example of a lecture in which things are carried";

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, RuskelShareData, StageBase>(Code);
        Backdrops.Meadow.AddTo(scene.Share.Node);
        foreach (var (wanted, other, task) in s_steps)
            scene.Stage<Example_Sequence>(stage =>
            {
                stage.narrations = [task];
                string[] names = [wanted, other, wanted];
                // The three stand at x = -620, -360 and -100.
                stage.choices = [.. names.Select((name, i) => stage.Node.Picture(Pictures.Get(name), new((i * 260) - 620, -250), 190, order: 30).Node)];
                var basket = stage.Node.Picture(Pictures.Get("basket"), new(420, -170), 400, order: 20).Node;
                basket.Area(new(420, 400));
                stage.places = [basket.Add<DropPlace>(place =>
                {
                    // Pieces are told apart by node, and 0 and 2 are where names holds the wanted
                    // thing. Whoever reorders names must change these indices too.
                    place.Takes = piece => piece.Node == stage.choices[0] || piece.Node == stage.choices[2];
                    (place.Room, place.Spot) = (2, static i => new((i - 0.5f) * 130, 60));
                })];
            });
    }
}
