/*
 * Builds four photos and marks the spots that can be missing from each. A stage shuffles the
 * standing places, adds friends and things there, and hands Cut one group of spots for each friend
 * or thing, with the spoken reason beside each spot. Figures and spots are reckoned from the same
 * shuffled x, so they stay together wherever a friend lands. Add and Put also enter what they
 * place in the stage's characters and things.
 */
namespace Tovana.Contents.Logic.LD604;

/// <summary>Four photos of friends: a party, a treasure, a concert and a snowman.</summary>
public sealed class LD604Scene : Lecture
{
    private const float Ground = -265, FriendHeight = 430;
    private const int FriendOrder = 30, ThingOrder = 40;

    /// <summary>The middle of a face and of a tummy, above the feet.</summary>
    private const float Face = 255, Tummy = 110;

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.Group<LD604_StageGroup>();
        scene.Stage<LD604_Stage>(static stage =>
        {
            Backdrops.Garden.AddTo(stage.Node);
            // Use the same index for a friend and its Parts. If the shuffle gives [430, -430],
            // Bimo stands at 430 and his spots are at (430, -10) and (430, -155).
            var at = Mix(stage, -430, 430);
            Add(stage, Cast.Bimo, at[0]);
            Add(stage, Cast.Vovev, at[1]).Wear(Hats.Pointed(Colors.Yellow), 150);
            var table = Bench.Add(stage.Node, new(0, Ground), new(420, 190), Colors.Wood, ThingOrder);
            // The cake stands on the point the bench gives back. It is 230 high, so its middle is
            // 115 above that, and the spot at 110 lies almost on it.
            Put(stage, "birthday cake", table.X, table.Y, 230);
            stage.Cut(Parts(at[0], LD604_SoundKey.bimo0, LD604_SoundKey.tummy0), [(new(0, table.Y + 110), LD604_SoundKey.cake0)], Parts(at[1], LD604_SoundKey.vovev0, LD604_SoundKey.jumper0));
            (stage.hi, stage.question, stage.smile) = (LD604_SoundKey.hi0, LD604_SoundKey.ask0, LD604_SoundKey.smile0);
            stage.showHandGuideAtAppear = true;
        });
        scene.Stage<LD604_Stage>(static stage =>
        {
            Backdrops.Beach.AddTo(stage.Node);
            var at = Mix(stage, -450, 450);
            Add(stage, Cast.Dozo, at[0]);
            Add(stage, Cast.Komi, at[1]).Hold(Pictures.Get("ice cream"), 150);
            Put(stage, "treasure", 0, Ground, 270);
            stage.Cut(Parts(at[0], LD604_SoundKey.dozo1, LD604_SoundKey.tummy1), [(new(0, Ground + 140), LD604_SoundKey.treasure1)], Parts(at[1], LD604_SoundKey.komi1, LD604_SoundKey.shirt1));
            (stage.hi, stage.question, stage.smile) = (LD604_SoundKey.hi1, LD604_SoundKey.ask1, LD604_SoundKey.smile1);
        });
        scene.Stage<LD604_Stage>(static stage =>
        {
            Backdrops.Stage.AddTo(stage.Node);
            var at = Mix(stage, -480, 480);
            Add(stage, Cast.Zerodavi, at[0]).Hold(Pictures.Get("guitar"), 190);
            // The two stand further back, or the tray would cover the drum.
            const float Back = Ground + 30;
            // He keeps the middle in every play, behind the drum; only the two at the sides change
            // places.
            Add(stage, Cast.Rudov, 0, Back);
            Add(stage, Cast.Vezez, at[1]).Hold(Pictures.Get("trumpet"), 150);
            Put(stage, "drum", 0, Back - 40, 200);
            // Parts reckons from Ground, so the spots for the two who stand at Back are written
            // out. The drum reaches from -275 to -75 and hides his tummy at about -125, which is
            // why he has only a face spot, at 50. The guitar is held to the side, so its spot
            // moves 40 along with it.
            stage.Cut(Parts(at[0], LD604_SoundKey.zerodavi2, LD604_SoundKey.guitar2, aside: 40), [(new(0, Back + Face + 30), LD604_SoundKey.rudov2)], [(new(0, Back + 45), LD604_SoundKey.drum2)], Parts(at[1], LD604_SoundKey.vezez2, LD604_SoundKey.scarf2));
            (stage.hi, stage.question, stage.smile) = (LD604_SoundKey.hi2, LD604_SoundKey.ask2, LD604_SoundKey.smile2);
        });
        scene.Stage<LD604_Stage>(static stage =>
        {
            Backdrops.SnowField.At(Daytime.Evening).AddTo(stage.Node);
            // Four places 310 apart, and the tree takes one of them like a friend, so it can stand
            // anywhere in the row.
            var at = Mix(stage, -465, -155, 155, 465);
            Add(stage, Guests.Get("snowman"), at[0]);
            Put(stage, "christmas tree", at[1], Ground, 470);
            Add(stage, Cast.Dodu, at[2]);
            Add(stage, Cast.Veziz, at[3]);
            // The tree is no friend with a face and tummy, so its two spots are set by hand: it is
            // 470 high from -265, and they lie at 95 and -135.
            stage.Cut(Parts(at[0], LD604_SoundKey.snowman3, LD604_SoundKey.white3), [(new(at[1], Ground + 360), LD604_SoundKey.tree3), (new(at[1], Ground + 130), LD604_SoundKey.branches3)], Parts(at[2], LD604_SoundKey.dodu3, LD604_SoundKey.red3), Parts(at[3], LD604_SoundKey.veziz3, LD604_SoundKey.blue3));
            (stage.hi, stage.question, stage.smile) = (LD604_SoundKey.hi3, LD604_SoundKey.ask3, LD604_SoundKey.smile3);
        });
    }

    /// <summary>Where they stand is different in every play.</summary>
    private static float[] Mix(LD604_Stage stage, params float[] places) => stage.Game.Random.Shuffle(places);

    /// <summary>What can be missing of a friend: the face, or the tummy with what is held before it.</summary>
    /// <param name="aside">How far to the side that is held.</param>
    private static (Vector2 Middle, string Reason)[] Parts(float x, string face, string tummy, float aside = 0) =>
        [(new(x, Ground + Face), face), (new(x + aside, Ground + Tummy), tummy)];

    /// <summary>
    /// Gives the figure back so that the caller can dress it or put something in its hand. Anyone
    /// not standing on Ground needs spots of their own, as Parts doesn't know of another ground.
    /// </summary>
    private static SkeletonRenderer Add(LD604_Stage stage, SkeletonData friend, float x, float ground = Ground)
    {
        var figure = stage.Node.Figure(friend, new(x, ground), height: FriendHeight, order: FriendOrder);
        stage.characters.Add(figure);
        return figure;
    }

    /// <summary>
    /// Takes the lower edge, as one thinks of things standing, and turns it into the middle the
    /// picture needs: the treasure, 270 high on -265, gets its middle at -130. One order above
    /// ThingOrder keeps the cake in front of its table.
    /// </summary>
    private static void Put(LD604_Stage stage, string thing, float x, float ground, float height) =>
        stage.things.Add(stage.Node.Picture(Pictures.Get(thing), new(x, ground + (height / 2)), height, ThingOrder + 1).Node);
}
