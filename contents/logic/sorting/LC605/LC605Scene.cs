/*
 * Sets up three stages, one each for flying, swimming and eating grass, in which animals that
 * belong together stand in a row with gaps for the missing ones. Furnish does the common work: it
 * divides one row between those present and the gaps, lays out the choices below, and tells each
 * gap whom it takes. The lambdas then add what differs, namely the deed with its sound and the
 * spoken lines. An animal's name links the lists, the figures and the test in the gaps.
 */
namespace Tovana.Contents.Logic.LC605;

/// <summary>Animals in the air, in a pond and on a meadow, and friends who know them well.</summary>
[SoundsOf(typeof(OnlyShown))]
public sealed class LC605Scene : Lecture
{
    private const float Apart = 232, ChoicesAt = -415, ChoicesApart = 290, PersonAt = -590, Around = 400;

    private static readonly Vector2 s_room = new(205, 205);

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xC9EBC0));
        scene.Stage<LC605_Stage>(static stage =>
        {
            // Nothing is drawn before the feet here, as these animals are in the air.
            Furnish(stage, Backdrops.Garden.In(Season.Spring), Cast.Ziri, height: 190, ["bird", "butterfly"], ["bee", "owl"], ["rabbit"], ground: null);
            (stage.deed, stage.deedSound) = ("fly", LC605_SoundKey.wings);
            (stage.look, stage.fail, stage.part, stage.success) = (LC605_SoundKey.look0, LC605_SoundKey.fail0, LC605_SoundKey.part0, LC605_SoundKey.success0);
        });
        scene.Stage<LC605_Stage>(static stage =>
        {
            Furnish(stage, Backdrops.Park, Cast.Komi, height: -60, ["duck", "green fish"], ["frog", "penguin", "turtle"], ["chicken"], LC605_Ground.Wave);
            // Its middle is at 90, like that of the animals' row, and order 3 keeps it behind the
            // gaps, the animals and the waves.
            stage.Node.Picture(LC605_Ground.Pond(1330, 300), new(90, -130), 300, order: 3);
            (stage.deed, stage.deedSound) = ("swim", LC605_SoundKey.splash);
            (stage.look, stage.fail, stage.part, stage.success) = (LC605_SoundKey.look1, LC605_SoundKey.fail1, LC605_SoundKey.part1, LC605_SoundKey.success1);
        });
        scene.Stage<LC605_Stage>(static stage =>
        {
            Furnish(stage, Backdrops.Meadow, Cast.Zoder, height: -130, ["cow", "horse"], ["sheep", "goat", "rabbit"], ["lion"], LC605_Ground.Grass);
            (stage.deed, stage.deedSound) = ("eat", LC605_SoundKey.munch);
            (stage.look, stage.fail, stage.part, stage.success) = (LC605_SoundKey.look2, LC605_SoundKey.fail2, LC605_SoundKey.part2, LC605_SoundKey.success2);
        });
    }

    /// <summary>A row with those who are there and room for those who belong to them; below them all from whom the child chooses.</summary>
    /// <param name="ground">What lies before the feet of whoever is in the row.</param>
    private static void Furnish(LC605_Stage stage, Backdrop where, SkeletonData person, float height, string[] present, string[] right, string[] wrong, Picture? ground)
    {
        where.AddTo(stage.Node);
        stage.person = stage.Node.Figure(person, new(PersonAt, -330), order: 30);
        // Present animals and gaps share one row: the first places go to those present, the rest
        // become gaps. With two present and three right ones there are five places, and those at
        // index 2 to 4 are gaps. The 90 to the right leaves room for the person on the left.
        var places = Arrange.Row(present.Length + right.Length, Apart).Select(at => at + new Vector2(90, height)).ToArray();
        stage.present = [.. present.Zip(places, (name, at) => Animal(name, at))];
        stage.blanks = [.. places[present.Length..].Select(at => Gap.Add(stage.Node, at, s_room, order: 10))];
        // Order 25 lies above the animals at 20 and below the person at 30, so waves or grass
        // cover the feet. Gaps get it as well, so that whoever moves in later stands in it like
        // the others.
        if (ground is not null)
            foreach (var at in places)
                stage.Node.Picture(ground, at - new Vector2(0, (s_room.Y / 2) - 6), order: 25);
        // The right ones come first and match the gaps in number, so each can find room; the wrong
        // ones have none.
        stage.choices = [.. right.Concat(wrong).Zip(Arrange.Row(right.Length + wrong.Length, ChoicesApart), (name, at) => Animal(name, at + new Vector2(90, ChoicesAt)))];
        foreach (var blank in stage.blanks)
        {
            // Any of the right animals fits any gap, whichever comes first. The test compares the
            // node's name with the strings in the list, so a figure that is renamed would no
            // longer be taken.
            blank.Takes = piece => right.Contains(piece.Node.Name);
            // At 400 this is wider than the 232 between neighbours, so the reach of one gap
            // extends over the next.
            blank.TakesWithin = Around;
        }
        stage.useShuffle = true;
        stage.narrations = [LC605_SoundKey.narr2];

        Node Animal(string name, Vector2 at) => stage.Node.FigureInRoom(Animals.Get(name), at, s_room, order: 20);
    }
}
