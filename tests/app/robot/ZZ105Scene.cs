using Tovana.Common.Utils;
using Tovana.Common.Script.BaseFramework.Lecture.Play;
using Tovana.Stock;

namespace Tovana.App.Tests.Robots;

/// <summary>One of two cards is right. A careless lecture refuses it when it is touched twice, and points at the other one.</summary>
internal sealed class ZZ105Scene(bool isCareless) : Lecture
{
    protected override void Build() => new LectureScene<BasicEntry, ShareData, StageBase>(Code).Stage<CardStage>(stage => stage.isCareless = isCareless);

    private sealed class CardStage : StageBase, IKnowsNextMoves
    {
        public bool isCareless;

        private Node _right = null!, _wrong = null!;
        private bool _isFound;

        IEnumerable<Move> IKnowsNextMoves.NextMoves() => Interact!.CanInteract && !_isFound ? [new Move.Tap(_right)] : [];

        protected override Task Run()
        {
            _right = Add("right", Colors.Blue, 300, () => Find().Forget());
            _wrong = Add("wrong", Colors.Red, -300, Refuse);
            GiveTask("Right");
            return Task.CompletedTask;
        }

        protected override Task OnNoReactionGuideStart(CancellationToken token) =>
            isCareless ? HandGuideUtils.Click(shareData!.HandGuide, _wrong.Position)!.SequenceToUniTask(token) : base.OnNoReactionGuideStart(token);

        private async Task Find()
        {
            if (_isFound)
            {
                Refuse();
                return;
            }
            _isFound = true;
            Hit();
            SoundLoader.PlayFromKey("pop");
            if (!isCareless)
                CloseTurn();
            await Pause(1);
            CompleteStage();
        }

        private void Refuse() => MissAndReply("Red").Forget();

        private Node Add(string name, Color color, float x, Action tapped)
        {
            var card = Node.Picture(Things.Card("", color), new(x, 0), 300).Node;
            card.Name = name;
            card.Area(new(300));
            WhenTapped(card, tapped);
            return card;
        }
    }
}
