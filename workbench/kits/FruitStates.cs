/*
 * Runs one fruit lecture as a chain of phases: the intro leads to a stage's entrance, then the
 * child's turn, then the stage's exit, which goes round to the next entrance or on to the end.
 * Phases that play something start a task of the FruitGame in Enter and change state when it
 * completes. They share the game and its Stages, whose current stage decides when the turn is
 * over.
 */
using Data = Tovana.Modules.Common.Trovik.Data;

namespace Tovana.SchoolDebug.Kits;

/// <summary>The states through which a <see cref="FruitGame"/> goes.</summary>
internal static class FruitStates
{
    internal sealed class Intro : Phase
    {
        public override void Enter() => Show<EnterStage>(Game.OnIntro()).Forget();
    }

    internal sealed class EnterStage : Phase
    {
        public override void Enter() => Show<Interaction>(Game.OnAppeared()).Forget();
    }

    /// <summary>The child's turn.</summary>
    internal sealed class Interaction : Phase
    {
        private bool _isAnswering;
        /// <summary>
        /// Also set when a prompt is given, so OnThought comes once per thinkInterval of idleness
        /// and not in each frame.
        /// </summary>
        private double _lastTouch;

        private double Now => Game.Game.Clock.Time;

        public override void Enter() => (_isAnswering, _lastTouch) = (false, Now);

        public override void Update()
        {
            if (_isAnswering)
                return;
            if (Trovik_Util_Legacy.IsCollidedToTouch<Item>(out var item, out var isBeside))
                Answer(item).Forget();
            else if (isBeside)
                Game.OnOutOfTouched();
            else if (Now > _lastTouch + Stages.thinkInterval)
                Game.OnThought();
            else
                return;
            _lastTouch = Now;
        }

        private async Task Answer(Item item)
        {
            // Set before the first await, so the next Update already sees it and cannot start a
            // second answer.
            _isAnswering = true;
            if (item.type == Item.ItemType.Correct)
            {
                // Counted before the animation, so that isClear below includes this item.
                Stages.currStage.AddCorrect();
                await Game.OnInteractWithCorrect(item);
            }
            else
                await Game.OnInteractWithIncorrect(item);
            _isAnswering = false;
            if (Stages.currStage.isClear)
                Translate<ExitStage>();
        }
    }

    internal sealed class ExitStage : Phase
    {
        public override void Enter()
        {
            if (Stages.isLast)
                Show<EndLecture>(Game.OnEndStage()).Forget();
            else
                Show<EnterStage>(GoOn()).Forget();
        }

        private async Task GoOn()
        {
            // The stage advances only after both animations, which therefore still run with the
            // old one, while EnterStage starts with the new one.
            await Game.OnEndStage();
            await Game.OnMoveNextStage();
            Stages.UpdateCurrentStage();
        }
    }

    internal sealed class EndLecture : Phase
    {
        public override void Enter() => Game.OnEndLecture();
    }

    internal abstract class Phase : State
    {
        protected FruitGame Game => GetListener<FruitGame>();

        protected Data Stages => Game.Stages;

        /// <summary>When this was seen, the next state has its turn.</summary>
        protected async Task Show<T>(Task seen) where T : State
        {
            await seen;
            Translate<T>();
        }
    }
}
