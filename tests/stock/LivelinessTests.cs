/*
 * Runs friends in a Game, step by step, and watches mouths, hands, bodies and faces while they
 * speak, jump, cheer, rest and look at each other. The constructor makes the game current and
 * Dispose leaves it; xUnit makes a new instance for each test, so none sees another's figures.
 * Stand puts up an idle friend, and HeightOf, FaceOf and Highest read its bones. Nothing moves
 * unless the game is stepped.
 */
using System.Runtime.CompilerServices;

namespace Tovana.Stock.Tests;

/// <summary>What friends do between their movements, and beside them: they speak, look, and each has its own time.</summary>
public sealed class LivelinessTests : IDisposable
{
    private const int Rate = 8000;

    private readonly Game _game = new();
    private readonly Game.Scope _here;

    public LivelinessTests() => _here = _game.Enter();

    public void Dispose()
    {
        // The scope is left before the game that it belongs to is gone.
        _here.Dispose();
        _game.Dispose();
    }

    /// <summary>One second of each two is a pause.</summary>
    [Fact]
    public void WhoeverSpeaksClosesTheMouthInAPauseAndHasBothHandsAllTheTime()
    {
        var bimo = Stand(Cast.Bimo, 0);
        // i / Rate is a whole number of seconds, so the voice sounds in seconds 0, 2, 4 and 6 and
        // is silent in between, for 8 s.
        var voice = new SoundClip("voice", [.. Enumerable.Range(0, 8 * Rate).Select(static i => i / Rate % 2 == 0 ? 0.5f * MathF.Sin(i * 0.3f) * MathF.Sin(i * 0.002f) : 0)], 1, Rate);
        var (spoken, paused, highest) = (new HashSet<string>(), new HashSet<string>(), float.MinValue);
        Lips.Of(bimo)!.Say(voice);
        for (var time = 0f; time < 10; time += 1 / 60f)
        {
            if (time >= voice.Length)
                Lips.Of(bimo)!.Hush();
            _game.Step();
            // Only the middle of a second is looked at, as the lips need a moment to change over.
            // The last two seconds, after the voice, count as a pause too.
            if (time % 1 is > 0.2f and < 0.8f)
                (time < voice.Length && (int)time % 2 == 0 ? spoken : paused).Add(bimo.Skeleton.FindSlot("mouth")!.Attachment!.Name);
            Assert.All(["hand", "handL"], hand => Assert.InRange(HeightOf(bimo, hand), 50, 300));
            highest = MathF.Max(highest, HeightOf(bimo, "hand"));
        }
        Assert.Equal("smile", Assert.Single(paused));
        Assert.True(spoken.Count > 2);

        // What hangs on a hand is kept still.
        var watch = new Node("watch", bimo.Bone("hand"));
        Lips.Of(bimo)!.Say(voice);
        Assert.True(Highest(bimo, "hand", 6) < highest - 20);
        watch.Destroy();
    }

    [Fact]
    public void WhoeverJumpsWithItsNodeDoesNotJumpTwice()
    {
        var (bimo, vezo) = (Stand(Cast.Bimo, 0), Stand(Cast.Vezo, 400));
        // The height at rest is measured before the node is lifted. HeightOf leaves the node's
        // place out, so the 300 doesn't count in the difference.
        var (rest, high) = (HeightOf(vezo, "body"), Cast.Vezo.FindAnimation("jump")!.Length);
        // It was put there before, which is no leap.
        vezo.Node.Position += new Vector3(0, 300, 0);
        vezo.State.PlayOnce("jump");
        var onTheSpot = Highest(vezo, "body", high) - rest;
        Assert.True(onTheSpot > 50);

        rest = HeightOf(bimo, "body");
        bimo.State.PlayOnce("jump");
        var way = bimo.Node.JumpTo(new Vector3(300, 0, 0), 200, 0.8f);
        var top = 0f;
        while (way.IsActive)
        {
            _game.Step();
            // The whole height is the node's way plus what the body adds to it by itself.
            top = MathF.Max(top, bimo.Node.Position.Y + HeightOf(bimo, "body") - rest);
        }
        // The node alone rises by 200. At most half of the jump on the spot may come on top; the
        // full jump would mean that both were added.
        Assert.InRange(top, 180, 200 + (onTheSpot / 2));
    }

    /// <summary>Lectures go on when somebody has cheered or arrived.</summary>
    [Fact]
    public void FriendsWhoCheerTogetherDifferOnTheWayAndEndWithEachOther()
    {
        var friends = Enumerable.Range(0, 3).Select(i => Stand(Cast.Bimo, i * 400)).ToArray();
        var (length, ends, apart) = (Cast.Bimo.FindAnimation("correct")!.Length, new List<double>(), 0f);
        // Each friend notes the game's time when its own movement ends, and the loop below runs
        // until all have done so.
        foreach (var friend in friends)
            friend.State.Set(0, "correct").Complete += _ => ends.Add(_game.Clock.Time);
        var begun = _game.Clock.Time;
        while (ends.Count < friends.Length)
        {
            _game.Step();
            apart = MathF.Max(apart, friends.Max(static one => HeightOf(one, "body")) - friends.Min(static one => HeightOf(one, "body")));
        }
        Assert.All(ends, end => Assert.Equal(length, end - begun, 0.02));
        // They may not move in step, although all began together and have to end within 0.02 s of
        // the movement's length.
        Assert.True(apart > 5);
        Assert.Equal(HeightOf(friends[0], "body"), HeightOf(friends[1], "body"), 1f);

        var way = friends[0].GoBy(500, Gait.Walk, CancellationToken.None);
        begun = _game.Clock.Time;
        Assert.True(_game.StepUntil(() => way.IsCompleted));
        // Walking 500 takes 500 divided by the pace, so who waits for it can reckon with that
        // time.
        Assert.Equal(500 / Gait.Walk.Pace(), _game.Clock.Time - begun, 0.05);
    }

    /// <summary>At home friends move only now and then, and the computer rests meanwhile.</summary>
    [Fact]
    public void NobodyRestsWithClosedEyes()
    {
        var friends = Enumerable.Range(0, 21).Select(i => Stand(Cast.Bimo, i * 100)).ToArray();
        // The condition is never true, so this simply lets time pass.
        _game.StepUntil(static () => false, 0.1f);
        // With so many friends somebody should be caught blinking. If nobody were, the check after
        // the halt would prove nothing.
        Assert.Contains(friends, HasClosedEyes);
        foreach (var friend in friends)
            friend.TimeScale = 0;
        // Time stands still for them now, so a single step has to open the eyes that were shut.
        _game.Step();
        Assert.DoesNotContain(friends, HasClosedEyes);

        static bool HasClosedEyes(SkeletonRenderer friend) => friend.Skeleton.FindSlot("eyes")!.Attachment!.Name == "closed";
    }

    /// <param name="isTold">Whether it was told where to look, and doesn't only notice who speaks.</param>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhoeverVanishesWhileItLooksAsideHasItsHeadWhenItComesBack(bool isTold)
    {
        var (lecture, bimo) = LookAtVezo();
        if (isTold)
            bimo.LookAt(lecture);
        _game.StepUntil(static () => false, 0.2f);
        // A scale of zero can't be undone by dividing, so a direction reckoned back into the
        // figure's own space could become NaN and stay in the pose.
        bimo.Node.LocalScale = Vector3.Zero;
        _game.StepUntil(static () => false, 0.2f);
        bimo.Node.LocalScale = Vector3.One;
        _game.Step();
        Assert.True(float.IsFinite(FaceOf(bimo)));
    }

    [Fact]
    public void WhoLookedWhereKeepsNoLectureInMemory()
    {
        // Only a weak reference comes back. Since Play isn't inlined, its variables are gone with
        // it and don't keep the lecture alive here.
        var lecture = Play();
        _game.StepUntil(static () => false, 0.5f);
        GC.Collect();
        Assert.False(lecture.IsAlive);
    }

    /// <summary>Two look at a third one who speaks, and then all are gone.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private WeakReference Play()
    {
        var (lecture, bimo) = LookAtVezo();
        var before = FaceOf(bimo);
        _game.StepUntil(static () => false, 1);
        // Bimo stands at -400 and the speaker at 400, so the face has to move to the right.
        // Without this check the test might pass though nobody looked.
        Assert.True(FaceOf(bimo) > before + 10);
        lecture.Destroy();
        return new(lecture);
    }

    private (Node Lecture, SkeletonRenderer Bimo) LookAtVezo()
    {
        new Node("camera") { Tag = Camera.MainTag, LocalPosition = new(0, 0, -1000) }.Add<Camera>();
        var lecture = new Node("lecture");
        lecture.Add<Glances>();
        var (bimo, vezo) = (Stand(Cast.Bimo, -400, lecture), Stand(Cast.Vezo, 400, lecture));
        // Nobody is told to look; naming the speaker has to be enough.
        _game.Services.Get<Attention>().Speaker = vezo.Node;
        return (lecture, bimo);
    }

    private static SkeletonRenderer Stand(SkeletonData who, float x, Node? parent = null)
    {
        var figure = new Node(who.Name, parent) { LocalPosition = new(x, 0, 0) }.Add<SkeletonRenderer>(view => view.Data = who);
        figure.State.Set(0, "idle", loop: true);
        return figure;
    }

    /// <summary>
    /// M31 is how far the face lies to the side within the figure, which grows as the head turns to
    /// the right.
    /// </summary>
    private static float FaceOf(SkeletonRenderer figure) => figure.Skeleton.PlaceOf(figure.Data!.FindBone("face")).M31;

    private static float HeightOf(SkeletonRenderer figure, string bone) => figure.Skeleton.PlaceOf(figure.Data!.FindBone(bone)).M32;

    /// <summary>
    /// Measuring takes time in the game: it is stepped 60 times for each second, so whatever is
    /// compared with the result must be read before or after with that in mind.
    /// </summary>
    private float Highest(SkeletonRenderer figure, string bone, float seconds)
    {
        var highest = float.MinValue;
        for (var time = 0f; time < seconds; time += 1 / 60f)
        {
            _game.Step();
            highest = MathF.Max(highest, HeightOf(figure, bone));
        }
        return highest;
    }
}
