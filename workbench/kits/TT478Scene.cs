namespace Tovana.SchoolDebug.Kits;

public sealed class TT478Scene : KitScene
{
    public override string Title => "Behaviours: what a thing does by itself, how it comes, answers and follows";

    protected override IEnumerable<(string Name, Action<KitStage> Show)> Pieces => BehaviourSheet.All.Select(static kind => (kind.Name, (Action<KitStage>)(stage => Show(stage, kind))));

    /// <summary>It can be pulled meanwhile: some only do something then.</summary>
    private static void Show(KitStage stage, Type kind)
    {
        var own = BehaviourSheet.Show(kind, default, stage.Table);
        own.Node.Parent!.LocalScale = new(2, 2, 1);
        own.Node.Area(own.Node.Get<SpriteRenderer>()!.LocalBounds.Size);
        own.Node.Add<DragObject>();
        switch (own)
        {
            case Motion motion:
                stage.Button("begin", motion.ON);
                stage.Button("rest", motion.OFF);
                break;
            case Way way:
                stage.Button("once more", () => way.ON());
                if (way is Entrance entrance)
                {
                    stage.Button("go", () => entrance.Out());
                    stage.Button("come", () => entrance.In());
                }
                break;
            default:
                stage.Button("on or off", () => own.Enabled = !own.Enabled);
                break;
        }
    }
}
