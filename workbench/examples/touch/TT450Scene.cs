/*
 * Sets up a lecture with one stage for each entry of s_steps, in which one right picture is to be
 * touched among three. Build hands the stage its choices and its answer; Example_Sequence does the
 * speaking and the reactions.
 */
namespace Tovana.Modules.Common.Ruskel.Examples.Touch;

/// <summary>The smallest lecture in which something is touched, to begin a new one with.</summary>
public sealed class TT450Scene : Lecture
{
    private static readonly (string Right, string[] Others, string Task)[] s_steps =
    [
        ("banana", ["bus", "tractor"], TT450_SoundKey.FindFruit),
        ("rabbit", ["police car", "ambulance"], TT450_SoundKey.FindAnimal),
    ];

    public override string Title => "Example of a lecture in which one thing is touched";

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, RuskelShareData, StageBase>(Code);
        Backdrops.Meadow.AddTo(scene.Share.Node);
        foreach (var (right, others, task) in s_steps)
            scene.Stage<Example_Sequence>(stage =>
            {
                (stage.useShuffle, stage.narrations) = (true, [task]);
                // The right one is put first, and the three stand at x = -420, 0 and 420.
                stage.choices = [.. others.Prepend(right).Select((name, i) => stage.Node.Picture(Pictures.Get(name), new((i - 1) * 420, -150), 280, order: 20).Node)];
                // Relies on the right one being first in choices.
                stage.answers = [stage.choices[0]];
            });
    }
}
