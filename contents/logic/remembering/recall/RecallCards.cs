using Tovana.Modules.Common.Krunet;

namespace Tovana.Contents.Logic.Remembering;

/// <summary>Lays out what can be recalled: a row of cards on a tray. A golden frame marks those that were found.</summary>
public static class RecallCards
{
    public const float Size = 230;

    private const float Apart = 242;
    private const int Order = 60;

    /// <summary>Gives a stage its choices. The index of each is its place in the list.</summary>
    /// <param name="answers">The indexes of the right ones.</param>
    /// <param name="cards">What is on each, and what is said when it is wrong.</param>
    public static void Offer(this RecallStage stage, Vector2 at, int[] answers, params (Picture Picture, string Reply)[] cards)
    {
        stage.answerIndexList = [.. answers];
        foreach (var (i, place) in Arrange.Row(cards.Length, Apart).Index())
        {
            var (picture, reply) = cards[i];
            var card = stage.Node.Answer<BaseClickItem>(i, picture.OnCard(Color.White, Size, Size), at + place, Size, Order);
            card.Node.Name = picture.Name;
            card.stroke = card.Node.Picture(s_found, default, Size + 24, Order + 1);
            card.Node.Area(new(Size + 10, Size + 10));
            stage.quizItemObjList.Add(card);
            stage.replies[i] = reply;
        }
    }

    private static readonly Picture s_found = Picture.Draw("found", Size + 24, Size + 24, static p =>
        p.Stroke(Shape.Box(Rect.Around(default, new(Size + 4)), 30), Color.Rgb(0xFFC62E), 14));
}
