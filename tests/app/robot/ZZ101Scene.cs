using Tovana.Common.Script.BaseFramework.Touch;
using Tovana.Stock;

namespace Tovana.App.Tests.Robots;

/// <summary>A lecture that does everything wrong that a robot can notice.</summary>
internal sealed class ZZ101Scene : Lecture
{
    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.Stage<SilentStage>(static stage =>
        {
            stage.useNoReactionGuide = false;
            Backdrops.Meadow.AddTo(stage.Node);
            stage.Node.Picture(Pictures.Get("teapot"), new(200, 120), 200);
            stage.Node.Picture(Pictures.Get("chair"), new(500, -260), 200);
            stage.Node.Picture(Things.Board(520, 200), new(-300, 300), 200).OnPosts();
        });
        scene.Stage<NoisyStage>(static _ => { });
    }

    /// <summary>Says nothing, and waits until three cards were touched that don't answer: a tiny one, one at the edge, and a good one.</summary>
    private sealed class SilentStage : StageBase
    {
        private readonly HashSet<string> _touched = [];

        public override void StartStage(Action<StageBase>? completeCallback)
        {
            base.StartStage(completeCallback);
            Add("tiny", 0, 60);
            Add("edge", 790, 200);
            Add("good", -300, 200);
            Interact!.CanInteract = true;
        }

        private void Add(string name, float x, float size)
        {
            var card = new Node(name, Node) { LocalPosition = new(x, 0, 0) };
            card.Add<BoxCollider>(box => box.Size = new(size));
            card.Add<ClickableObject>().OnClick += (_, _) =>
            {
                _touched.Add(name);
                if (_touched.Count == 3)
                    CompleteStage();
            };
        }
    }

    /// <summary>Cuts off its own line with another one, and lets somebody else speak at the same time.</summary>
    private sealed class NoisyStage : StageBase
    {
        protected override async Task Run()
        {
            SoundLoader.PlayFromKey("First");
            await Pause(1);
            SoundLoader.PlayFromKey("Second");
            SoundLoader.PlayOneShotAudioSourceFromKey(SoundLoader.GetInstantAudioSource(loop: false), "Third");
            await Pause(6);
            CompleteStage();
        }
    }
}
