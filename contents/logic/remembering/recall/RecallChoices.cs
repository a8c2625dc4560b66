namespace Tovana.Contents.Logic.Remembering;

/// <summary>Gives a stage its choices. The index of each is its place in the list.</summary>
public static class RecallChoices
{
    public const float CardSize = 230;

    private const float Apart = 238, TwoApart = 320;
    private const int Order = 60;

    /// <summary>A row of cards, held by its middle; two have more room. A golden frame marks those that were found.</summary>
    /// <param name="answers">The indexes of the right ones.</param>
    /// <param name="choices">What is on each, and what is said when it is wrong.</param>
    public static void OfferCards(this RecallStage stage, Vector2 at, int[] answers, params (Picture Picture, string Reply)[] choices)
    {
        stage.answerIndexList = [.. answers];
        foreach (var (choice, place) in choices.Zip(Arrange.Row(choices.Length, choices.Length == 2 ? TwoApart : Apart).ExShuffle()))
        {
            var card = Offer(stage, choice, OnCard(choice.Picture), at + place, CardSize);
            card.stroke = card.Node.Picture(s_found, default, order: Order + 1);
        }
    }

    /// <summary>A row of cards with friends, who keep their sizes. Whoever is wrong looks sad for a moment.</summary>
    /// <param name="answers">The indexes of the right ones.</param>
    /// <param name="friends">Who is on each, and what is said when it is wrong.</param>
    public static void OfferFriends(this RecallStage stage, Vector2 at, int[] answers, params (SkeletonData Who, string Reply)[] friends)
    {
        stage.OfferCards(at, answers, [.. Looks(Mood.Calm).Zip(friends, static (look, friend) => (look, friend.Reply))]);
        stage.sadLook = index => OnCard(Looks(Mood.Sad)[index]);

        Picture[] Looks(Mood mood) => friends.Select(friend => friend.Who.ToPicture(dress: figure => figure.Feel(mood))).InOneScale();
    }

    /// <summary>The things themselves, which stand in the scene.</summary>
    /// <param name="places">Where each stands.</param>
    /// <param name="height">How high they are.</param>
    /// <param name="answer">The index of the right one.</param>
    /// <param name="choices">What they are, and what is said when one is wrong.</param>
    public static void OfferThings(this RecallStage stage, IEnumerable<Vector2> places, float height, int answer, params (Picture Picture, string Reply)[] choices)
    {
        stage.answerIndexList = [answer];
        foreach (var (choice, place) in choices.Zip(places))
            Offer(stage, choice, choice.Picture, place + new Vector2(0, height / 2), height);
    }

    /// <summary>Anything that can be touched. Its index is the number of choices before it.</summary>
    /// <param name="reply">What is said when it is wrong.</param>
    public static BaseClickItem Offer(this RecallStage stage, Node thing, string reply = "") => stage.Offer(thing.Add<BaseClickItem>(), reply);

    /// <summary>The same of an answer of the lecture's own kind.</summary>
    public static T Offer<T>(this RecallStage stage, T item, string reply = "") where T : BaseClickItem
    {
        item.index = stage.quizItemObjList.Count;
        stage.replies[item.index] = reply;
        stage.quizItemObjList.Add(item);
        return item;
    }

    private static BaseClickItem Offer(RecallStage stage, (Picture Picture, string Reply) choice, Picture look, Vector2 at, float height)
    {
        var thing = stage.Node.Picture(look, at, height, Order).Node;
        thing.Name = choice.Picture.Name;
        thing.Area(new(height + 10));
        return stage.Offer(thing, choice.Reply);
    }

    private static Picture OnCard(Picture picture) => picture.On(s_card, new(CardSize * 0.82f));

    private static readonly Picture s_card = Things.Card("", Color.White, CardSize, CardSize);

    private static readonly Picture s_found = Picture.Draw("found", CardSize + 24, CardSize + 24, static p =>
        p.Stroke(Shape.Box(Rect.Around(default, new(CardSize + 4)), 30), Color.Rgb(0xFFC62E), 14));
}
