/*
 * Shows the behaviours of BehaviourSheet.All one by one, each on a thing of its own. Pieces turns
 * a type into a named entry; choosing it runs Show, which lets Put build the component and then
 * picks the buttons by its base class.
 */
namespace Tovana.SchoolDebug.Kits;

public sealed class TT478Scene : KitScene
{
    public override string Title => "Behaviours: what a thing does by itself, how it comes, answers and follows";

    protected override IEnumerable<(string Name, Action<KitStage> Show)> Pieces => BehaviourSheet.All.Select(static kind => (kind.Name, (Action<KitStage>)(stage => Show(stage, kind))));

    private static void Show(KitStage stage, Type kind)
    {
        var own = Put(stage, kind);
        switch (own)
        {
            case Motion motion:
                stage.Button("begin", motion.ON);
                stage.Button("rest", motion.OFF);
                break;
            case Entrance entrance:
                stage.Button("once more", () => entrance.ON());
                stage.Button("go", () => entrance.Out());
                stage.Button("come", () => entrance.In());
                break;
            // No variable is bound here: the lambda has to read own at each press, since it may
            // hold a replacement made by an earlier press.
            case Way:
                stage.Button("once more", () =>
                {
                    // Some take their thing away at the end.
                    if (own.IsAlive)
                        ((Way)own).ON();
                    else
                        own = Put(stage, kind);
                });
                break;
            default:
                stage.Button("on or off", () => own.Enabled = !own.Enabled);
                break;
        }
    }

    /// <summary>It can be pulled meanwhile: some only do something then.</summary>
    private static Component Put(KitStage stage, Type kind)
    {
        var own = BehaviourSheet.Show(kind, default, stage.Table);
        own.Node.Parent!.LocalScale = new(2, 2, 1);
        // The touch area comes from the sprite, so a SpriteRenderer has to be on the node by now.
        own.Node.Area(own.Node.Get<SpriteRenderer>()!.LocalBounds.Size);
        own.Node.Add<DragObject>();
        return own;
    }
}
