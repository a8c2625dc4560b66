/*
 * Holds the faces of skeleton figures to what Feel and LookAt ask of them, by reading what the
 * slots "eyes" and "mouth" show while a game is stepped. xUnit builds the class anew for each
 * case, so the constructor gives each its own entered game. Stand puts a figure into that game,
 * the test sets a mood, a gaze or an animation, and Watch steps on and gathers the parts that were
 * shown. Draw does without the game's steps and paints a bare skeleton into pixels, while FaceOf
 * measures how far a face has moved within its head.
 */
namespace Tovana.Stock.Tests;

/// <summary>A face tells how somebody feels and where it looks, whatever the figure does meanwhile.</summary>
public sealed class MoodTests : IDisposable
{
    private readonly Game _game = new();
    private readonly Game.Scope _here;

    public MoodTests() => _here = _game.Enter();

    public void Dispose()
    {
        // The scope is left before the game that it was entered on is disposed.
        _here.Dispose();
        _game.Dispose();
    }

    /// <summary>Children read faces from cards as well as from friends, and put them together from eyes and mouths.</summary>
    [Theory]
    [InlineData("girl"), InlineData("grandfather"), InlineData("dog")]
    public void EyesAndMouthsOfAllMoodsDifferOnASmallHead(string name)
    {
        // The first round varies the eyes and the second the mouth. The other part gets null for
        // all moods, so pixels that differ can only come from the part under test.
        foreach (var isMouth in new[] { false, true })
        {
            var faces = Enum.GetValues<Mood>().Select(mood => (Mood: mood, Pixels: Draw(Guests.Get(name), isMouth ? null : mood, isMouth ? mood : null))).ToArray();
            // Taking only greater moods compares each pair once and none with itself.
            foreach (var one in faces)
                foreach (var other in faces.Where(other => other.Mood > one.Mood))
                    Assert.True(Enumerable.Range(0, one.Pixels.Length).Count(i => Far(one.Pixels[i], other.Pixels[i])) > 60, $"{name}: {one.Mood} and {other.Mood} look alike");
        }
    }

    [Theory]
    [InlineData("idle", true), InlineData("walk", true), InlineData("talk", true), InlineData("wrong", false), InlineData("correct", false)]
    public void AMoodLastsWhateverSomebodyDoes(string animation, bool blinks)
    {
        var girl = Stand(Guests.Get("girl"));
        var usual = girl.Skeleton.Data.DefaultSkin;
        girl.Feel(Mood.Sad);
        girl.State.Set(0, animation, loop: true);
        var seen = Watch(girl, 2.5f);
        // The sad skin has to replace the usual parts in each frame, also where an animation
        // changes them. Blinking goes on under it: the part named "closed" must turn up in idle,
        // walk and talk, and must not in the other two.
        Assert.DoesNotContain(seen, part => usual.In("eyes").Concat(usual.In("mouth")).Any(one => one.Sprite == part.Sprite));
        Assert.Equal(blinks, seen.Exists(static part => part.Name == "closed"));

        // Calm is the way back: from here on nothing but parts of the default skin may be seen.
        girl.Feel(Mood.Calm);
        Assert.All(Watch(girl, 2.5f), part => Assert.Contains(usual.In("eyes").Concat(usual.In("mouth")), one => one.Sprite == part.Sprite));
    }

    /// <summary>Laughing eyes are closed ones: at their clearest on a picture, but nobody goes on like that.</summary>
    [Fact]
    public void WhoeverStaysGladOpensTheEyesAgain()
    {
        var (girl, picture) = (Stand(Guests.Get("girl")), new Skeleton(Guests.Get("girl")));
        girl.Feel(Mood.Glad);
        picture.Feel(Mood.Glad);
        girl.State.PlayOnce("correct");
        // The picture is never stepped, so it keeps the laughing eyes that Feel gave it and serves
        // as the measure for the girl.
        var laughing = picture.FindSlot("eyes")!.Attachment!.Sprite;
        // Watch adds eyes and then mouth for each step, so the last but one entry holds the eyes
        // of the last step.
        Assert.Equal(laughing, Watch(girl, 0.5f)[^2].Sprite);
        Watch(girl, 2);
        Assert.Contains(Watch(girl, 1), part => part.Name == "open" && part.Sprite != laughing);
    }

    [Fact]
    public void AMoodTakesNothingAwayAndStaysWhenSomebodyIsDressedAnew()
    {
        var girl = Stand(Guests.Get("girl"));
        girl.Hold(Pictures.RedApple);
        girl.Wear(Pictures.Get("crown"));
        girl.Feel(Mood.Angry);
        Assert.Equal(("red-apple", "crown"), (girl.Skeleton.FindSlot("held")!.Attachment!.Name, girl.Skeleton.FindSlot("hat")!.Attachment!.Name));
        var mouth = girl.Skeleton.FindSlot("mouth")!.Attachment;
        // The new skin may change the rest of the figure, but the mouth must stay the very same
        // object that the mood chose.
        girl.Skeleton.SetSkin("blue");
        Assert.Same(mouth, girl.Skeleton.FindSlot("mouth")!.Attachment);
    }

    [Fact]
    public void APartOfAFaceCanBeMissingWithItsBrows()
    {
        foreach (var name in new[] { "girl", "boy", "child", "baby", "mother", "father", "grandmother", "grandfather" })
            Assert.True(new PictureHead(Guests.LookOf(name).Head!).Face.Brows is not null, $"the brows of {name} stay in the head");
        var girl = Stand(Guests.Get("girl"));
        girl.Feel(eyes: null, mouth: Mood.Glad);
        // A missing part still has an attachment in its slot, only one without a sprite. Code that
        // reads the slot needs no check for a missing attachment on that account.
        Assert.Equal([true, false], new[] { "eyes", "mouth" }.Select(slot => girl.Skeleton.FindSlot(slot)!.Attachment!.Sprite is null));
        Assert.Throws<ArgumentException>(() => Stand(Vehicles.Get("bus")).Feel(Mood.Glad));
    }

    /// <summary>Its face comes back to where it was, however the head was tilted meanwhile.</summary>
    [Theory]
    [InlineData(false, 1), InlineData(true, 1), InlineData(false, -1)]
    public void WhoeverLooksAgainAndAgainKeepsItsFace(bool hasHeadNode, float flip)
    {
        var friend = Stand(Cast.Bimo);
        friend.Skeleton.ScaleX = flip;
        // The result is dropped, as the call itself makes the difference between the cases.
        if (hasHeadNode)
            friend.Bone("head");
        var kite = new Node("kite") { LocalPosition = new(-300, 400, 0) };
        // Four rounds let a small error add up: a face that came back a little wrong each time
        // would end outside the bound below.
        for (var i = 0; i < 4; i++)
        {
            friend.LookAt(kite);
            friend.State.Set(0, "curious", loop: true);
            Watch(friend, 1.2f);
            friend.LookAt(null);
            friend.State.Set(0, "idle", loop: true);
            Watch(friend, 2);
        }
        // Multiplying the face's place by the inverse of the head's gives its place within the
        // head, so tilt and mirroring of the whole figure cancel out.
        var (head, face) = (friend.Skeleton.PlaceOf(friend.Data!.FindBone("head")), friend.Skeleton.PlaceOf(friend.Data.FindBone("face")));
        Matrix3x2.Invert(head, out var back);
        Assert.Equal(0, (face * back).Translation.Length(), 0.5f);
    }

    /// <summary>Somebody who looks at a thing follows it with face and pupils, turned round as well, and blinks without them.</summary>
    [Theory]
    [InlineData(300, 1, 1), InlineData(-300, 1, -1), InlineData(300, -1, -1)]
    public void SomebodyLooksWhereAThingIs(float x, float flip, int side)
    {
        var friend = Stand(Cast.Bimo);
        friend.Skeleton.ScaleX = flip;
        friend.State.Set(0, "idle2", loop: true);
        var kite = new Node("kite") { LocalPosition = new(x, 170, 0) };
        friend.LookAt(kite);
        // A second for face and pupils to arrive, since the loop below allows no frame on the way
        // there.
        Watch(friend, 1);
        for (var i = 0; i < 150; i++)
        {
            _game.Step();
            var eyes = friend.Skeleton.FindSlot("eyes")!.Attachment!;
            // Both sides must agree in each frame: open eyes have pupils over them, moved more
            // than 5 towards the thing, and closed eyes have none. The side is counted in the
            // figure's own direction, so a thing at 300 is at -1 for a mirrored one.
            Assert.Equal(eyes.Name != "closed", eyes.Over is { Place.X: var pupils } && MathF.Sign(pupils) == side && MathF.Abs(pupils) > 5);
            Assert.Equal(20 * side, FaceOf(friend), 1f);
        }

        // Nobody calls LookAt(null) here: the end of the thing has to end the look too. Three
        // seconds later no part may have anything over it.
        kite.Destroy();
        Assert.Contains(Watch(friend, 3).TakeLast(100), static part => part.Over is null);
        Assert.All(Watch(friend, 2.5f), static part => Assert.Null(part.Over));
        friend.State.Set(0, "idle", loop: true);
        Watch(friend, 0.5f);
        Assert.Equal(0, FaceOf(friend), 0.1f);
    }

    /// <summary>
    /// How far the face is moved sideways, in the head's own measure (M31 is the x of the
    /// translation). With a mirrored head at x = 100 and its face at 120 this gives (120 - 100) /
    /// -1 = -20.
    /// </summary>
    private static float FaceOf(SkeletonRenderer figure)
    {
        Matrix3x2.Invert(figure.Skeleton.PlaceOf(figure.Data!.FindBone("head")), out var back);
        return (figure.Skeleton.PlaceOf(figure.Data.FindBone("face")) * back).M31;
    }

    private static SkeletonRenderer Stand(SkeletonData figure) => new Node(figure.Name).Add<SkeletonRenderer>(view => view.Data = figure);

    /// <summary>The eyes and mouths that are seen in some seconds.</summary>
    private List<Attachment> Watch(SkeletonRenderer figure, float seconds)
    {
        // Two entries for each step of a sixtieth of a second, eyes first: half a second gives
        // about 60. Callers count on this order.
        var seen = new List<Attachment>();
        for (var time = 0f; time < seconds; time += 1 / 60f)
        {
            _game.Step();
            seen.AddRange(new[] { "eyes", "mouth" }.Select(slot => figure.Skeleton.FindSlot(slot)!.Attachment!));
        }
        return seen;
    }

    /// <summary>
    /// Adds up the differences of the three colours and leaves out alpha. With 31 in each the sum
    /// is 93 and counts as far, with 30 in each it is 90 and does not.
    /// </summary>
    private static bool Far(Pixel one, Pixel other) => Math.Abs(one.R - other.R) + Math.Abs(one.G - other.G) + Math.Abs(one.B - other.B) > 90;

    /// <summary>A head 150 wide.</summary>
    private static Pixel[] Draw(SkeletonData data, Mood? eyes, Mood? mouth)
    {
        var figure = new Skeleton(data);
        figure.Feel(eyes, mouth);
        var neck = figure.PlaceOf(data.FindBone("head"));
        // Moves the head's bone to the middle, undoes the head's scale, which is read from M11 and
        // so expects an upright head, and shifts by 84 to bring the head into view. The 194 units
        // times 150 / 194 give 150 pixels a side for each figure, so two drawings can be compared
        // index by index.
        return Picture.Draw("head", 194, 194, p => p.At(Matrix3x2.CreateTranslation(-neck.Translation) * Matrix3x2.CreateScale(1 / neck.M11) * Matrix3x2.CreateTranslation(0, -84), p =>
            figure.Draw(p, Color.White))).ToTexture(150 / 194f).GetPixels();
    }
}
