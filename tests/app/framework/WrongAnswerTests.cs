using Tovana.Common.Script.BaseFramework.Lecture.Guide;
using Tovana.Common.Script.BaseFramework.Lecture.Play;
using Tovana.Common.Script.BaseFramework.Touch;
using Tovana.Stock;

namespace Tovana.App.Tests.Framework;

/// <summary>What a child hears whose answer was wrong.</summary>
public sealed class WrongAnswerTests : RunningApp
{
    private const string Lines = """
        Named   narrator  Which card shows four?
        Secret  narrator  How many apples are there?
        Five    narrator  Five.
        Oops    narrator  Hmm, that is the dog.
        """;

    /// <summary>What is true of just this answer, and helps to find the right one.</summary>
    [Theory]
    [InlineData("a number that was named is no secret", "Which card shows four?", 5, 4, "That's five. We need four.")]
    [InlineData("some stand on their heads", "Which card shows six?", 9, 6, "That's a nine. A six has its circle at the bottom!")]
    [InlineData("nor is one that is seen", "Take each pot to the piece with the same number!", 5, 4, "That's five. We need four.")]
    [InlineData("what was counted is counted again", "How many apples are there?", 7, 4, "Seven is too many. Count again!")]
    [InlineData("with few as with many", "How many apples are there?", 3, 4, "Three isn't enough. Count again!")]
    [InlineData("whoever has counted well may read it wrong", "How many apples are there?", 42, 24, "That's forty-two. The tens come first!")]
    [InlineData("also where there are some more of them", "Here are some more apples. How many are there?", 42, 24, "That's forty-two. The tens come first!")]
    [InlineData("whoever sees the right one may read it wrong, too", "Take each pot to the piece with the same number!", 24, 42, "That's twenty-four. Look, forty-two starts with four!")]
    [InlineData("a ten is no one that was read wrong", "How many apples are there?", 10, 1, "Ten is too many. Count again!")]
    [InlineData("nobody has misread what is compared", "Which shelf has more?", 13, 31, "Thirteen is less than thirty-one. Look for more!", true)]
    [InlineData("what is given is not asked for", "Four of the eight ants go to the right. How many go to the left?", 5, 4, "Five is too many. Count again!")]
    [InlineData("nor is a part of what is made", "The hook has a four. Which fish makes eight with it?", 5, 4, "Five is too big. Try a smaller number!")]
    [InlineData("nor is how far somebody goes", "Count on four, and touch that stone!", 5, 4, "Five is too big. Try a smaller number!")]
    [InlineData("of two groups the other one is no secret", "Which line has more monsters?", 2, 4, "Two is less than four. Look for more!", true)]
    [InlineData("of two numbers neither", "The bigger number can go first. Touch that truck!", 2, 4, "Two is smaller than four. Look for the bigger number!", true)]
    [InlineData("one more is no comparison", "Which number is one more?", 2, 4, "Two is too small. Try a bigger number!", true)]
    [InlineData("whoever counts goes on from the last number", "Count from one to nine!", 6, 4, "Hmm, six? What comes after three?", false, 3)]
    [InlineData("not from the last one again", "Count from one to nine!", 3, 4, "Three is there already. And the next one?", false, 3)]
    [InlineData("what was measured is measured again", "How many centimeters long is this pencil?", 9, 4, "Nine is too long. Read the ruler again!")]
    [InlineData("and back", "Count backwards!", 2, 4, "Hmm, two? Count back one from five!", false, 5)]
    [InlineData("nor there", "Count backwards!", 5, 4, "Five is there already. What is one less?", false, 5)]
    [InlineData("nobody knows what would be right", "Build any number!", 5, null, "That's five. Try another one!")]
    public void TheReasonIsTrueOfTheAnswer(string _, string task, int chosen, int? wanted, string expected, bool isOneOfTwo = false, int? last = null)
    {
        var answer = new WrongAnswer();
        answer.Remember(last is { } right ? new([right]) : null, task);
        Assert.Equal(expected, answer.Explain(new([chosen], wanted) { IsOneOfTwo = isOneOfTwo, IsInDigits = true }, task, ""));
    }

    [Theory]
    [InlineData("the child hears what it has chosen", "Named", "5", "", "That's five. We need four.")]
    [InlineData("a sum counts as what it makes", "Secret", "2 + 5", "", "Seven is too many. Count again!")]
    [InlineData("where nothing is written the task comes again", "Named", "", "", "Which card shows four?")]
    [InlineData("the lecture knows better", "Named", "5", "Oops", "Hmm, that is the dog.")]
    [InlineData("to name it is no reason", "Named", "5", "Five", "Five.", "That's five. We need four.")]
    public void AWrongAnswerGetsItsReasonAndThenEncouragement(string _, string task, string written, string reply, params string[] expected)
    {
        var stage = Ask(task);
        stage.Right = stage.Card("4");
        var heard = new List<string>();
        Game.Sound.Started += sound => heard.Add(sound.Clip.Name);
        stage.Interact!.Chosen = Choice.Tap(stage.Card(written));
        stage.Miss();
        SoundLoader.PlayFromKey(reply);
        Assert.True(Game.StepUntil(() => heard.Count > expected.Length, 8));
        Assert.Equal(expected, heard[..^1]);
    }

    /// <summary>Whoever writes what it hears, "six-teen", puts the six first, or writes a ten and a six. That is no wrong sum.</summary>
    [Theory]
    [InlineData("61", "16", "Almost! First the one, then the six.", "Look, the one goes on the left!")]
    [InlineData("01", "10", "Almost! First the one, then the zero.", "Look, the one goes on the left!")]
    [InlineData("106", "16", "Almost! Sixteen is just a one and a six.", "Look, there's no zero in sixteen!")]
    [InlineData("1005", "105", "Almost! One hundred five is just a one and a zero and a five.", "Almost! One hundred five is just a one and a zero and a five.")]
    [InlineData("15", "16", "Fifteen isn't enough. Count again!")]
    public void WhoeverOnlyWritesItWronglyHearsHowItIsWritten(string written, string wanted, params string[] expected)
    {
        var stage = Ask("Secret");
        var answer = new WrongAnswer();
        Assert.Equal(expected, expected.Select(_ =>
        {
            stage.Interact!.Write(written, wanted);
            return answer.Explain(stage.Interact.Take()!, "How many apples are there?", "");
        }));
    }

    /// <summary>Only a line of the lecture's own gives way to the task when it has been said twice.</summary>
    [Fact]
    public void TheThirdMistakeGetsItsOwnReasonToo()
    {
        var stage = Ask("Named");
        stage.Right = stage.Card("4");
        var heard = new List<string>();
        Game.Sound.Started += sound => heard.Add(sound.Clip.Name);
        foreach (var (i, number) in new[] { "5", "6", "7" }.Index())
        {
            stage.Interact!.Chosen = Choice.Tap(stage.Card(number));
            stage.Explain("", stage.Miss()).Forget();
            Assert.True(Game.StepUntil(() => heard.Count > i, 2));
        }
        Assert.Equal(["That's five. We need four.", "Six? We're looking for four.", "This one is seven. Which one is four?"], heard);
    }

    /// <summary>Also one that asks in other words than the task.</summary>
    [Fact]
    public void AReminderGivesWayToTheReason()
    {
        var stage = Ask("Secret");
        (stage.Right, stage.askedSum) = (stage.Card("2"), "3 + ? = 5");
        var heard = new List<string>();
        Game.Sound.Started += sound => heard.Add(sound.Clip.Name);
        Assert.True(Game.StepUntil(() => heard.Count == 2, 40));
        stage.Interact!.Chosen = Choice.Tap(stage.Card("4"));
        stage.Miss();
        Assert.True(Game.StepUntil(() => heard.Count == 3, 2));
        Assert.Equal("Three and four make seven, not five.", heard[^1]);
    }

    [Theory]
    [InlineData("8 + 5 = ?", 12, "Eight and five make more than twelve.")]
    [InlineData("10 - 2 = ?", 9, "Ten take away two is less than nine.")]
    [InlineData("3 + ? = 5", 4, "Three and four make seven, not five.")]
    [InlineData("5 = 3 + ?", 1, "Three and one make four, not five.")]
    [InlineData("7 - ? = 5", 3, "Seven take away three leaves four, not five.")]
    [InlineData("? - 2 = 5", 6, "Six take away two leaves four, not five.")]
    [InlineData("7 - ? = 5", 8, "there is no such sum")]
    [InlineData("3 + ? = 5", 2, "it was right")]
    [InlineData("? + ? = 5", 2, "something else is asked")]
    [InlineData("2 + 3 + ? = 9", 2, "Two and three and two make seven, not nine.")]
    [InlineData("Secret", 8, "something else is asked")]
    public void AWrongAnswerToASumIsToldWithIt(string asked, int answer, string told) =>
        Assert.Equal(told.EndsWith('.') ? told : null, WrongSum.Tell(asked, answer));

    /// <summary>The reason didn't help whoever gives the same answer again.</summary>
    [Theory]
    [InlineData("2 + 6 = ?", 7, "Two and six make more than seven.", "Say six, and then count two more, starting with seven!")]
    [InlineData("9 - 3 = ?", 3, "Nine take away three is more than three.", "Say nine, and then count back three, starting with eight!")]
    [InlineData("1 + 3 = ?", 3, "One and three make more than three.", "Say three, and then count one more!")]
    [InlineData("3 + ? = 5", 4, "Three and four make seven, not five.", "Start with four, and count up to five. Hold up one finger for each number!")]
    [InlineData("7 = ? + 4", 2, "Two and four make six, not seven.", "Start with five, and count up to seven. Hold up one finger for each number!")]
    [InlineData("5 + ? = 6", 2, "Five and two make seven, not six.", "Right after five comes six. How many steps is that?")]
    [InlineData("7 - ? = 5", 3, "Seven take away three leaves four, not five.", "Start with six, and count back to five. Hold up one finger for each number!")]
    [InlineData("7 - ? = 6", 2, "Seven take away two leaves five, not six.", "Right before seven comes six. How many steps is that?")]
    [InlineData("? - 2 = 5", 6, "Six take away two leaves four, not five.", "Say five, and then count two more, starting with six!")]
    [InlineData("6 + ? + 5 = 15", 3, "Six and three and five make fourteen, not fifteen.", "Six and five make eleven. How many more make fifteen?")]
    [InlineData("42 + 35 = ?", 67, "Forty-two and thirty-five make more than sixty-seven.", "Forty-two and thirty make seventy-two. And five more?")]
    [InlineData("40 + 30 = ?", 60, "Forty and thirty make more than sixty.", "Forty and thirty make more than sixty.")]
    public void TheSameWrongAnswerTellsHowToCount(string asked, int given, string first, string second)
    {
        var answer = new WrongAnswer();
        Assert.Equal([first, second, first], Enumerable.Range(0, 3).Select(_ => answer.Explain(new([given], null), "", asked)));
    }

    /// <summary>Whoever just tries the next number has no other way to find it. Where a part is missing, each number has a reason of its own.</summary>
    [Theory]
    [InlineData("10 + 2 = ?", 13, 14, "Say ten, and then count two more, starting with eleven!")]
    [InlineData("3 + ? = 5", 3, 4, "Three and four make seven, not five.")]
    public void ASecondWrongAnswerToASumTellsMoreThanTheFirst(string asked, int first, int second, string told)
    {
        var answer = new WrongAnswer();
        answer.Explain(new([first], null), "", asked);
        Assert.Equal(told, answer.Explain(new([second], null), "", asked));
    }

    /// <summary>So it does where one sees which number is meant.</summary>
    [Theory]
    [InlineData(16, 18, false, "Look, eighteen ends with eight!")]
    [InlineData(86, 78, false, "Look, seventy-eight starts with seven!")]
    [InlineData(3, 5, false, "Look at both numbers! They have to look the same.")]
    [InlineData(9, 6, false, "Look where the circle is! In a six, it's at the bottom.")]
    [InlineData(2, 4, true, "Count them one by one! We need four.")]
    public void TheSameWrongNumberTellsWhatToLookAt(int given, int wanted, bool isGroup, string second)
    {
        var answer = new WrongAnswer();
        var heard = Enumerable.Range(0, 4).Select(_ => answer.Explain(new([given], wanted) { IsGroup = isGroup, IsInDigits = !isGroup }, "Bring the one with the same number!", "")).ToArray();
        Assert.Equal((second, second), (heard[1], heard[3]));
        Assert.DoesNotContain(second, heard[0]);
    }

    /// <summary>Whoever writes another number again may not know how the right one looks.</summary>
    [Theory]
    [InlineData("Write a seven!", 2, 7, "A seven has a flat top, and one long leg.")]
    [InlineData("Write a ten!", 1, 10, "First a one, and then a zero: that's a ten!")]
    public void TheSameWrittenNumberTellsHowTheRightOneLooks(string task, int given, int wanted, string second)
    {
        var answer = new WrongAnswer();
        var written = new Choice([given], wanted) { IsInDigits = true, IsWritten = true };
        Assert.NotEqual(second, answer.Explain(written, task, ""));
        Assert.Equal(second, answer.Explain(written, task, ""));
        Assert.DoesNotContain("Which one", answer.Explain(written, task, ""));
    }

    /// <summary>Where the lecture says the sum itself.</summary>
    [Theory]
    [InlineData("3 + 3 = 6 ≠ 5", "Start with four, and count up to five. Hold up one finger for each number!")]
    [InlineData("2 + 4 ≠ 5", "Say four, and then count two more, starting with five!")]
    [InlineData("3 + 2 = 5", null)]
    public void TheSameWrongSumTellsItToo(string tried, string? way) => Assert.Equal(way, CountingHint.After(tried));

    [Theory]
    [InlineData("a sum is carried to a number", "3 + 2 = 5", "4")]
    [InlineData("a number is carried to a sum", "4", "3 + 2 = 5")]
    public void TheSumIsTheOneAtThePlaceOrInTheHand(string _, string carried, string there)
    {
        var choice = Choice.Drop(Written(carried).Add<LoosePiece>(), Written(there).Add<DropPlace>());
        Assert.Equal("Three and two make more than four.", new WrongAnswer().Explain(choice, "", ""));

        static Node Written(string text)
        {
            var node = new Node(text);
            if (text.Contains('='))
                node.Add<Formula>().Write(text, 50, Colors.Ink).Ask(4);
            else
                node.Words(text, default, 50, Colors.Ink);
            return node;
        }
    }

    [Theory]
    [InlineData("red-apple red-apple pear pear", "red-apple red-apple red-apple pear pear", 4, 5)]
    [InlineData("red-apple red-apple red-apple pear", "red-apple pear", 4, 2)]
    public void ApplesAndPearsAreCountedTogether(string here, string there, int chosen, int wanted) =>
        Assert.Equal((chosen, wanted), SeenNumber.Differing(Cart(here), Cart(there)));

    [Theory]
    [InlineData("7", 7)]
    [InlineData("one of 7", null)]
    public void ANumberOnAThingIsRead(string written, int? number)
    {
        var ticket = Picture.Draw($"ticket {written}", 100, 60, p => p.Text(written, Rect.Around(default, new(100, 60)), new() { Size = 40 }));
        var seen = SeenNumber.Of(new Node("ticket").Picture(ticket, default, 60).Node);
        Assert.Equal(number, seen is [var read] ? read : null);
    }

    /// <summary>A stage that has asked, and in which the next mistake brings encouragement.</summary>
    private CardStage Ask(string task)
    {
        SoundSheet.Parse(Lines).AddTo(Game, "MT101");
        End(new SoundLoader(SoundUtils.MakeSoundTableAddress("MT101")).Load("MT101"));
        var share = new Node("lecture").Add<ShareData>();
        share.Initialize();
        var stage = new Node("stage", share.Node).Add<CardStage>();
        stage.Initialize("MT101", share);
        share.currentStageData = stage;
        SoundLoader.PlayFromKey(task);
        stage.OpenTurn();
        Game.StepUntil(static () => !SoundManager.Instance.IsPlayingNar, 5);
        share.MindSet!.FailCnt = 2;
        return stage;
    }

    private static Node Cart(string load)
    {
        var cart = new Node("cart");
        for (var i = 0; i < 2; i++)
            cart.Picture(Pictures.Get("wheel"), default, 50);
        foreach (var fruit in load.Split(' '))
            cart.Picture(Pictures.Get(fruit), default, 80);
        return cart;
    }

    private sealed class CardStage : StageBase, IKnowsNextMoves
    {
        public Node Right { get; set; } = null!;

        public Node Card(string text)
        {
            var card = new Node("card", Node);
            foreach (var part in text.Split(' ', StringSplitOptions.RemoveEmptyEntries))
                new Node(part, card).Add<TextRenderer>(words => words.Text = part);
            return card;
        }

        IEnumerable<Move> IKnowsNextMoves.NextMoves() => [new Move.Tap(Right)];
    }
}
