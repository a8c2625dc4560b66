/*
 * Checks spoken lines from the sheet to what is heard and seen: moving lips, hints that take the
 * place of repeated reasons, cries of friends, and numbers and formulas put into words. The
 * constructor registers a small sheet under a code and loads it, so that tests can play its keys
 * at once. Most tests then play a line, step the game past its returned length, and compare the
 * names of the clips that started. Since a clip is named after its text, keys with the same text
 * can't be told apart in these lists.
 */
using Tovana.Stock;

namespace Tovana.App.Tests.Framework;

/// <summary>What is said in a lecture, and what is seen of it.</summary>
public sealed class SpeakingTests : RunningApp
{
    /// <summary>
    /// The endings tie lines together: Task_Again and Reason_Twice are other forms of Task and
    /// Reason, Twice_3 is the hint for plum_3 and pear_3, and plain Twice the one for plum.
    /// </summary>
    private const string Code = "TT900", Lines = """
        Hello         bimo      Hello! How are you today?
        Task          narrator  Touch the apple!
        Task_Again    narrator  And now?
        Reason        narrator  That's a pear.
        Reason_Twice  narrator  An apple is round!
        plum_3        narrator  That's a plum.
        pear_3        narrator  That's a pear.
        Twice_3       narrator  Look for something round!
        plum          narrator  That's a plum.
        Twice         narrator  Look closely!
        """;

    public SpeakingTests()
    {
        // The sheet has to be registered before the loader asks for its address. With adds lines
        // whose keys contain spaces, which the sheet's own columns couldn't hold.
        SoundSheet.Parse(Lines).With([("number 42", "Forty-two."), ("5 + 3 = 8", "Five and three make eight.")]).AddTo(Game, Code);
        End(new SoundLoader(SoundUtils.MakeSoundTableAddress(Code)).Load(Code));
    }

    [Fact]
    public void WhoeverSpeaksMovesTheLips()
    {
        var (bimo, vezo) = (Stand(Cast.Bimo), Stand(Cast.Vezo));
        // A mouth at rest shows one single shape, so one shape means silence and more than two
        // mean speech.
        Assert.Single(Mouths(bimo, 1));
        var length = SoundLoader.PlaySfxFromKey("Hello");
        Assert.True(Mouths(bimo, length - 0.2f).Count > 2);
        // Measuring stopped 0.2 seconds before the end of the line, so this step leads safely past
        // it.
        Step(0.4f);
        Assert.Single(Mouths(bimo, 1));
        SoundLoader.PlayFromKey("Hello");
        Assert.Single(Mouths(vezo, 0.5f));
        // Hello has run for only half a second; the narrator's line must stop Bimo's lips in the
        // middle of it.
        SoundLoader.PlayFromKey("Task");
        Step(0.1f);
        Assert.Single(Mouths(bimo, 1));
        // Seen from behind, Bimo speaks without any movement of the mouth.
        bimo.State.Set(0, "back", loop: true);
        Step(0.4f);
        SoundLoader.PlayFromKey("Hello");
        Assert.Single(Mouths(bimo, 1));
    }

    [Fact]
    public void WhoeverSpeaksOverAFilmMovesTheLipsInEachOfItsRounds()
    {
        Storyboard.Add(Game, "film", static () =>
        {
            var story = new Storyboard(Backdrops.Meadow);
            story.Add(Cast.Bimo, 0);
            return story;
        });
        var film = new Node("film").Add<VideoPlayer>(static player => player.Loop = true);
        film.Open("film");
        Assert.True(Game.StepUntil(() => film.CanPlay));
        film.Play();
        var end = Game.Clock.Time + SoundLoader.PlaySfxFromKey("Hello") - 0.1f;
        // Each round of the film plays in a world of its own, so the key tells the rounds apart.
        // The line has to outlast one round, or there would be only one entry.
        var seen = new Dictionary<Game, HashSet<string?>>();
        while (Game.Clock.Time < end)
        {
            Game.Step();
            seen.TryAdd(film.World!, []);
            seen[film.World!].Add(film.World!.Scenes.Find<SkeletonRenderer>()!.Skeleton.FindSlot("mouth")!.Attachment?.Name);
        }
        Assert.True(seen.Count > 1);
        Assert.All(seen.Values, static mouths => Assert.True(mouths.Count > 2));
    }

    /// <summary>In a simulated run each line takes a frame, however long this computer works on it.</summary>
    [Fact]
    public void ALongLectureBeginsBeforeAllLinesAreMadeAndStillSaysWhicheverIsWanted()
    {
        // A game of its own is needed, since here the voice really works on the lines, which
        // Speaks switches on before the sheet is loaded.
        using var game = new Game();
        using var here = game.Enter();
        Until(AppStart.Begin(game, host: null, Array.Empty<Lecture>()));
        game.Services.Get<SoundStock>().Speaks = true;
        SoundSheet.Parse(string.Join('\n', Enumerable.Range(1, 8).Select(static i => $"Line{i} narrator There are {i} apples in the basket. Can you count them?"))).AddTo(game, Code);
        Until(new SoundLoader(SoundUtils.MakeSoundTableAddress(Code)).Load(Code));
        // Loading is over while the last line is still missing. Asking for it must bring it
        // forward, and the lines before it must follow soon.
        Assert.False(IsMade(8));

        var heard = 0f;
        game.Sound.Heard += sound => heard = MathF.Max(heard, sound.ToArray().Max());
        Assert.InRange(SoundLoader.PlayFromKey("Line8"), 2, 6);
        Assert.True(game.StepUntil(() => heard > 0.05f, 1));
        Assert.True(game.StepUntil(static () => IsMade(7), 1));

        void Until(Task task) => Assert.True(game.StepUntil(() => task.IsCompleted));

        static bool IsMade(int line) => SoundManager.Instance.IsLoadedContentsAudioClip($"{Code}/Line{line}");
    }

    [Theory]
    [InlineData(""), InlineData("None")]
    public void AKeyOfNothingIsOverAtOnce(string key)
    {
        var (ended, warned) = (0, false);
        Game.Log.Received += _ => warned = true;
        // No step lies between the calls and the check, so both callbacks have to run at once.
        // Asking for the length takes no callback, hence two and not three.
        Assert.Equal(0, SoundLoader.PlayFromKey(key, () => ended++) + SoundLoader.PlaySfxFromKey(key, () => ended++) + SoundLoader.GetAudioClipLengthFromKey(key));
        Assert.Equal((2, false), (ended, warned));
    }

    /// <summary>One hint is enough for all reasons of a question, or of a lecture; what is said a second time without a mistake stays as it is.</summary>
    [Theory]
    [InlineData("plum_3", true, "Look for something round!")]
    [InlineData("plum_3", false, "That's a plum.")]
    [InlineData("plum", true, "Look closely!")]
    public void TheSecondTimeAReasonGivesWayToTheHintOfItsQuestion(string reason, bool isReason, string second)
    {
        var heard = new List<string>();
        Game.Sound.Started += sound => heard.Add(sound.Clip.Name);
        for (var i = 0; i < 3; i++)
        {
            // Missed is set anew before each line. With it the second time brings the hint,
            // Twice_3 for plum_3 and Twice for plum, and the third time the reason again.
            Game.Services.Get<LoadedSounds>().Missed = isReason ? "Task" : null;
            Step(SoundLoader.PlayFromKey(reason) + 0.1f);
        }
        Assert.Equal(["That's a plum.", second, "That's a plum."], heard);
    }

    [Fact]
    public void TwoMistakesInARowDontGetTheSameHint()
    {
        var heard = new List<string>();
        Game.Sound.Started += sound => heard.Add(sound.Clip.Name);
        // Both reasons share the hint Twice_3. The second plum_3 uses it, so the second pear_3,
        // which would be due for it as well, keeps its own words.
        foreach (var reason in new[] { "plum_3", "pear_3", "plum_3", "pear_3" })
        {
            Game.Services.Get<LoadedSounds>().Missed = "Task";
            Step(SoundLoader.PlayFromKey(reason) + 0.1f);
        }
        Assert.Equal(["That's a plum.", "That's a pear.", "Look for something round!", "That's a pear."], heard);
    }

    [Theory]
    [InlineData("Task", "Touch the apple!", "Touch the apple!", "And now?", "Touch the apple!")]
    [InlineData("Reason", "That's a pear.", "An apple is round!", "That's a pear.", "That's a pear.")]
    public void HowItIsDoneIsToldTwiceAndThenOnlyToWhoeverWaitsAndAReasonByTurns(string key, params string[] told)
    {
        var heard = new List<string>();
        Game.Sound.Started += sound => heard.Add(sound.Clip.Name);
        // Three plain calls show the change of forms, the fourth asks for the full one: Task turns
        // short at the third time, while Reason changes with each.
        foreach (var say in new[] { Say, Say, Say, SoundLoader.SayInFull })
            Step(say(key) + 0.1f);
        Assert.Equal(told, heard);
        // The key that was asked for is remembered, not the form that was said.
        Assert.Equal(key, SoundLoader.LastLine);

        static float Say(string key) => SoundLoader.PlayFromKey(key);
    }

    [Fact]
    public void ALineIsNeverSaidOverAnotherOne()
    {
        SoundLoader.PlayFromKey("Task");
        // The second line is dropped, not queued: the narrator goes on, and no effect sound plays.
        SoundLoader.PlaySfxFromKey("Hello");
        Assert.Equal((true, false), (SoundManager.Instance.IsPlayingNar, SoundManager.Instance.IsPlayingSfx));
    }

    [Fact]
    public void FriendsCallOutOnlyWhereNobodySpeaksAndNotEachTime()
    {
        var (bimo, vezo) = (Stand(Cast.Bimo), Stand(Cast.Vezo));
        SoundLoader.PlayFromKey("Task");
        // Call returns the length of the cry, or 0 where the friend keeps silent, as here under
        // the narrator's line.
        Assert.Equal(0, bimo.Call(Cry.Joy));
        Step(5);
        Assert.InRange(bimo.Call(Cry.Joy), 0.3f, 2);
        Assert.True(Mouths(bimo, 0.4f).Count > 1);
        Step(2);
        // Bimo's cry began only about 2.4 seconds ago, which is too soon even for another friend.
        Assert.Equal(0, vezo.Call(Cry.Joy));
        Step(5);
        // No time passes between these two calls, so it isn't the clock that lets the second one
        // through: one occasion is left out, and the next is taken.
        Assert.Equal(0, bimo.Call(Cry.Joy));
        Assert.NotEqual(0, bimo.Call(Cry.Joy));
        // Whoever waits hears the task again, not a cry.
        Assert.Equal("Task", SoundLoader.LastLine);
    }

    [Fact]
    public void EverybodyHasWordsForEachCry()
    {
        // The query is lazy: each pair of friend and cry gets its figure only when its turn comes.
        // The six seconds afterwards keep one cry from silencing the next.
        foreach (var (friend, cry) in from friend in Cast.All.Append(Guests.Get("grandmother")).Append(Guests.Get("sloth")) from cry in Enum.GetValues<Cry>() select (Stand(friend), cry))
        {
            Assert.NotEqual(0, friend.Call(cry));
            Step(6);
        }
    }

    [Fact]
    public void ANumberTellsWhenItsTensAndOnesAreHeard()
    {
        var length = SpokenNumber.Say(42);
        var parts = SpokenNumber.Parts(42).ToArray();
        // 42 is heard as 40 and 2. The tens begin with the sound, and the ones somewhere past its
        // first two fifths.
        Assert.Equal([40, 2], parts.Select(static part => part.Value));
        Assert.Equal(0, parts[0].Start);
        Assert.InRange(parts[1].Start, length * 0.4f, length * 0.7f);
    }

    /// <summary>
    /// The shape chooses the words: a sum before "=" makes its result, a number before "=" is its
    /// sum, and two sums or two equal numbers are the same. A "?" turns the sentence into a
    /// question, worded by where it stands.
    /// </summary>
    [Theory]
    [InlineData("5 + 3 = 8", "Five and three make eight.")]
    [InlineData("8 = 5 + 3", "Eight is five and three.")]
    [InlineData("8 + 5 = 10 + 3", "Eight and five is the same as ten and three.")]
    [InlineData("5 - 2 = 3", "Five take away two leaves three.")]
    [InlineData("5 + ? = 8", "Five and how many make eight?")]
    [InlineData("5 + 3 = ?", "What do five and three make?")]
    [InlineData("9 - 3 = ?", "What is nine take away three?")]
    [InlineData("3 × 4 = 12", "Three times four is twelve.")]
    [InlineData("8 > 5", "Eight is bigger than five.")]
    [InlineData("8 = 8", "Eight is the same as eight.")]
    [InlineData("0", "Zero.")]
    [InlineData("700", "Seven hundred.")]
    [InlineData("913", "Nine hundred thirteen.")]
    [InlineData("1000", "One thousand.")]
    public void AFormulaMakesItsOwnSentence(string formula, string sentence) => Assert.Equal(sentence, Formula.Sentence(formula));

    [Fact]
    public void ASumThatWasDrawnByChanceIsLearntAndThenSaid()
    {
        // None of these needs a line in the sheet, and a sum that was drawn twice must do no harm.
        // Afterwards the formula itself is the key.
        End(Formula.Learn(["9 - 4 = ?", "5 + 3 = 8", "9 - 4 = ?"]));
        Assert.InRange(SoundLoader.PlayFromKey("9 - 4 = ?"), 0.5f, 4);
    }

    [Fact]
    public void AReasonThatIsKnownOnlyNowIsToldByTurnsToo()
    {
        var heard = new List<string>();
        Game.Sound.Started += sound => heard.Add(sound.Clip.Name);
        End(SoundLoader.Join("No!", "Reason"));
        End(Formula.Learn(["2 + 4 ≠ 5"]));
        // The two keys take turns, so each must keep its own count. Join puts "No!" before both
        // forms of Reason; the hint for 2 + 4 starts from the larger number, 4, and so counts on
        // with five.
        foreach (var key in new[] { "No! That's a pear.", "2 + 4 ≠ 5", "No! That's a pear.", "2 + 4 ≠ 5" })
            Step(SoundLoader.PlayFromKey(key) + 0.1f);
        Assert.Equal(["No! That's a pear.", "Two and four make more than five.", "No! An apple is round!", "Say four, and then count two more, starting with five!"], heard);
    }

    [Fact]
    public void AReasonThatWasLearntAgainHasTheHintOfItsTask()
    {
        // The second round teaches the same reason with another hint. It must begin with the
        // reason again and then bring the new hint, not the old one.
        foreach (var hint in new[] { "Count back two!", "Count back three!" })
        {
            End(SoundLoader.LearnReasons(("That's how many hops there were.", hint)));
            Assert.Equal(["That's how many hops there were.", hint], new[] { 1, 2 }.Select(static _ => Said("That's how many hops there were.")));
        }

        static string Said(string key)
        {
            SoundLoader.PlayFromKey(key);
            return SoundManager.Instance.Line!.Name;
        }
    }

    [Fact]
    public void EachPartOfAFormulaSwellsAtItsWord()
    {
        var formula = new Node("board").Add<Formula>().Write("5 + 3 = 8", 120, Color.White);
        // Part 4 is asked for and part 0 shows a picture; both must swell at their word all the
        // same.
        formula.Ask(4);
        formula.Show(0, Pictures.Get("apple"));
        var (read, swollen) = (formula.Read(), new List<int>());
        while (!read.IsCompleted)
        {
            Game.Step();
            var largest = formula.Parts.Index().MaxBy(static part => part.Item.World.M11);
            // A part is noted once while it stays the largest. The -1 is needed for the empty
            // list: the usual default, 0, would pass for the first part and leave it out.
            if (largest.Item.World.M11 > 1.2f && swollen.LastOrDefault(-1) != largest.Index)
                swollen.Add(largest.Index);
        }
        Assert.Equal([0, 1, 2, 3, 4], swollen);
    }

    private static SkeletonRenderer Stand(SkeletonData figure) => new Node("stage").Figure(figure, Vector2.Zero);

    /// <summary>
    /// Gathers the shapes that the mouth shows, looking once a frame. It moves the game on by about
    /// the given time, so a line that is playing goes on meanwhile. No attachment at all counts as
    /// a shape, too.
    /// </summary>
    private HashSet<string?> Mouths(SkeletonRenderer figure, float seconds)
    {
        var seen = new HashSet<string?>();
        for (var time = 0f; time < seconds; time += 1 / 60f)
        {
            Game.Step();
            seen.Add(figure.Skeleton.FindSlot("mouth")!.Attachment?.Name);
        }
        return seen;
    }
}
