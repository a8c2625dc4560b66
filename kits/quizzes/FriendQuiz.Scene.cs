namespace Tovana.Modules.Common.Krunet;

/// <content>How a scene is set.</content>
public partial class FriendQuiz
{
    private const float FriendAt = -455, FriendSize = 1.7f, Nearer = 70, TopicHeight = 130, PicturesAt = 315, PicturesApart = 405, PicturesUp = 5, CardsApart = 350;

    /// <summary>Lies over a place and all who are there, behind what there is to choose from.</summary>
    public static Picture Shade { get; } = Picture.Draw("shade behind answers", Backdrop.Width, Backdrop.Height, static p =>
        p.Fill(Shape.Box(Rect.Around(default, new(Backdrop.Width, Backdrop.Height))), Color.Rgb(0x2A2550).WithAlpha(0.22f)));

    /// <summary>Beside the head: some have long ears.</summary>
    private static readonly Vector2 s_bubble = new(-250, 335), s_cards = new(290, -385);

    /// <summary>Stands a friend at the left of a place, but never on a road; a bubble shows what it talks about.</summary>
    public void Meet(Backdrop place, SkeletonData who, Picture? topic = null)
    {
        place.AddTo(Node);
        friend = Node.Figure(who, new(FriendAt, place.Where(Place.Ground).Bottom - (place.Has(Place.Road) ? 0 : Nearer)), FriendSize, order: 30);
        if (topic is null)
            return;
        var look = topic.On(Things.SpeechBubble(240, 175, tail: -1), new(TopicHeight));
        bubble = friend.Node.Picture(look, s_bubble - friend.Node.Position.AsVector2(), order: 31).Node;
    }

    /// <summary>While there is something to choose, the place with all who are there steps back behind it.</summary>
    public void StepBack() => blackBG = Node.Picture(Shade, default, order: 40);

    /// <summary>Lets something be chosen. The right answer has no reply.</summary>
    /// <param name="told">The key of what is said about it.</param>
    /// <param name="reply">The key of what the friend says when it is chosen.</param>
    public void Offer(Node answer, string told, string reply = "")
    {
        var index = quizItemObjList.Count;
        quizItemObjList.Add(answer.Add<ToldAnswer>(item => (item.index, item.told, item.reply) = (index, told, reply)));
        if (reply.Length == 0)
            answerIndex = index;
    }

    /// <summary>The same for two pictures, which stand beside the friend and come one after the other.</summary>
    public void Offer(params IReadOnlyList<(Picture Picture, string Told, string Reply)> answers)
    {
        Offer(new(PicturesAt, PicturesUp), PicturesApart, answers);
        quizItemObjList.ForEach(static item => item.Node.Get<SpriteRenderer>()!.OnPosts());
    }

    /// <summary>The same for pictures that are a <see cref="StoryPicture.Card"/>. They leave room for what happens beside the friend.</summary>
    public void OfferBelow(params IReadOnlyList<(Picture Picture, string Told, string Reply)> answers) => Offer(s_cards, CardsApart, answers);

    /// <summary>The same for any number of pictures side by side.</summary>
    public void Offer(Vector2 middle, float apart, params IReadOnlyList<(Picture Picture, string Told, string Reply)> answers)
    {
        foreach (var (answer, spot) in answers.Zip(Arrange.Row(answers.Count, apart)))
            Offer(Node.Picture(answer.Picture, middle + spot, order: 50).Node, answer.Told, answer.Reply);
    }
}
