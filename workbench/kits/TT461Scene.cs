/*
 * Shows ways to get from one stage to the next: three transitions, and a container that makes
 * stages from templates. Show does the work for all the transitions; it builds two places,
 * activates the first and lets a button swap them through whichever transition it was given. The
 * other part of the class adds its groups to the list of pieces and borrows Cover for its fading
 * group.
 */
namespace Tovana.SchoolDebug.Kits;

public sealed partial class TT461Scene : KitScene
{
    private const float Seconds = 1.5f;

    public override string Title => "From one stage to the next";

    protected override IEnumerable<(string Name, Action<KitStage> Show)> Pieces =>
    [
        ("OverlapStageTransition", static stage => Show(stage, new OverlapStageTransition<StageBase>(Seconds))),
        ("SpineAnimationStageTransition", ShowDance),
        ("FadeStageTransition", static stage => Show(stage, new FadeStageTransition<StageBase>(Cover(stage), Seconds, Ease.Linear))),
        ("PrefabStageContainer", ShowTemplates),
        .. Groups,
    ];

    private static void Show(KitStage stage, IStageTransition<StageBase> change)
    {
        var places = new[] { Backdrops.Park, Backdrops.Beach }.Select(place =>
        {
            var own = new Node("Stage", stage.Table, active: false).Add<StageBase>();
            place.AddTo(own.Node);
            return own;
        }).ToArray();
        // Both places are made inactive and only this one is activated, so the first change has
        // one to leave and one to enter.
        places[0].ActivateStage();
        var now = 0;
        var isChanging = false;
        stage.Button("the next one", () => Change().Forget());

        async Task Change()
        {
            // A press during a running change is dropped; otherwise two transitions would work on
            // the same two places.
            if (isChanging)
                return;
            isChanging = true;
            // Another piece may be chosen meanwhile.
            await change.StartTransition(places[now], places[1 - now], stage.Table.Lifetime.Token);
            (now, isChanging) = (1 - now, false);
        }
    }

    private static CanvasFader Cover(KitStage stage)
    {
        // The panel covers the whole board, so it starts switched off and is handed to the fader
        // as the image to fade.
        var cover = stage.Board.Panel(Colors.Cream).Fill();
        (cover.IsTarget, cover.Node.IsSwitchedOn) = (false, false);
        return cover.Node.Add<CanvasFader>(fader => fader.fadeImage = cover);
    }

    private static void ShowDance(KitStage stage)
    {
        var dancer = stage.Table.Figure(Cast.Bimo, new(0, -300), size: 1.3f, order: 500);
        // One dancer serves every change in both directions.
        Show(stage, new SpineAnimationStageTransition<StageBase>(new(dancer, "dance")));
    }

    private static void ShowTemplates(KitStage stage)
    {
        List<StageBase> templates = [Make("red apple"), Make("banana"), Make("carrot")];
        // Stages are made under the table, where the templates already are; Tell depends on this.
        var made = new PrefabStageContainer<StageBase>(new StageContainer<StageBase>(templates), stage.Table);
        stage.Text = "Each stage is made when its turn comes.";
        stage.Button("the next one", () =>
        {
            // Before the first press there is no current stage, and this does nothing.
            made.CurrentStage?.Node.IsSwitchedOn = false;
            // After the last stage it goes back to the one at index 0.
            made.CurrentStage = made.HasNextStage() ? made.NextStage() : made.GetStage(0);
            // The templates are built inactive, so the stage whose turn it is gets switched on
            // here.
            made.CurrentStage!.Node.IsSwitchedOn = true;
            Tell();
        });
        stage.Button("one more stage", () =>
        {
            made.AddStage(Make("spiral shell"));
            Tell();
        });

        // The table's children include the templates, so they are subtracted: three templates and
        // one made stage are 4 - 3 = 1. Anything else put on the table would be counted as well.
        void Tell() => stage.Text = $"{stage.Table.Children.Count - templates.Count} of {templates.Count} are there.";

        StageBase Make(string name)
        {
            var own = new Node(name, stage.Table, active: false).Add<StageBase>();
            own.Node.Picture(Pictures.Get(name), default, 400);
            return own;
        }
    }
}
