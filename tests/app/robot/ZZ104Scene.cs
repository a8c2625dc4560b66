using Tovana.Common.Script.BaseFramework.Lecture.Play;
using Tovana.Stock;

namespace Tovana.App.Tests.Robots;

/// <summary>A lecture that leaves a child alone who errs, asks too late, goes on talking, and lets the child wait.</summary>
internal sealed class ZZ104Scene : Lecture
{
    protected override void Build() => new LectureScene<BasicEntry, ShareData, StageBase>(Code).Stage<HardStage>(static _ => { });

    /// <summary>The child touches the right one of two cards, twice.</summary>
    private sealed class HardStage : StageBase, IKnowsNextMoves
    {
        private Node _right = null!, _wrong = null!;

        IEnumerable<Move> IKnowsNextMoves.NextMoves() => Interact!.CanInteract ? [new Move.Tap(_right)] : [];

        protected override Task Run()
        {
            _right = Add("right", 200, () => Answer().Forget());
            _wrong = Add("wrong", -200, () => Refuse().Forget());
            Interact!.CanInteract = true;
            return Task.CompletedTask;
        }

        private async Task Refuse()
        {
            StageResult!.AddWrongCount();
            Interact!.CanInteract = false;
            SoundLoader.PlayFromKey("Wrong");
            await Pause(3.5f);
            Interact.CanInteract = true;
        }

        private async Task Answer()
        {
            StageResult!.AddCorrectCount();
            Interact!.CanInteract = false;
            await Pause(4);
            if (StageResult.correctCount.Value > 1)
            {
                CompleteStage();
                return;
            }
            _wrong.IsSwitchedOn = false;
            GiveTask("More");
        }

        private Node Add(string name, float x, Action tapped)
        {
            var card = Node.Picture(Things.Card("", Colors.Blue), new(x, 0), 200).Node;
            card.Name = name;
            card.Area(new(200));
            WhenTapped(card, tapped);
            return card;
        }
    }
}
