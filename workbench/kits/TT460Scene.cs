/*
 * Shows two kinds of navigation over the same three coloured sheets, one where views take turns
 * and one where they pile up. Show builds the sheets, registers each and opens the first; the
 * stack piece uses the navigation it returns to add a button that hides the top sheet.
 */
using Tovana.Modules.UIViewSystem;

namespace Tovana.SchoolDebug.Kits;

public sealed class TT460Scene : KitScene
{
    private const float Shift = 60;

    private static readonly (string Name, Color Color)[] s_pages = [("red", Colors.Red), ("yellow", Colors.Yellow), ("blue", Colors.Blue)];

    public override string Title => "Views that take turns, or lie on each other";

    protected override IEnumerable<(string Name, Action<KitStage> Show)> Pieces =>
    [
        ("SingleUINavigation", static stage => Show<SingleUINavigation>(stage)),
        ("StackUINavigation", static stage =>
        {
            var pages = Show<StackUINavigation>(stage);
            stage.Button("take the top one away", pages.Hide);
        }),
    ];

    private static T Show<T>(KitStage stage) where T : UINavigation, new()
    {
        var navigation = stage.Board.Node.Add<T>();
        // Subscribed before the first view is shown, so that change is reported too.
        navigation.ViewStateChangeObservable.Subscribe(change => stage.Text = $"{change.Key}: {change.ViewState}").AddTo(navigation);
        foreach (var (i, (name, color)) in s_pages.Index())
        {
            // The sheets lie at (-60, 60), (0, 0) and (60, -60), so the edges of lower ones stay
            // visible in a pile.
            var sheet = stage.Board.Panel(color, name: name).Place(Corner.Middle, new((i - 1) * Shift, (1 - i) * Shift), new(600, 400));
            navigation.RegisterUIView(sheet.Node.Add<Sheet>());
            // Starts switched off; showing it is left to the navigation.
            sheet.Node.IsSwitchedOn = false;
            stage.Button(name, () => navigation.ShowAsync(name).Forget());
        }
        navigation.ShowAsync(s_pages[0].Name).Forget();
        return navigation;
    }

    private sealed class Sheet : UIView
    {
        /// <summary>
        /// The panel's name serves as the key, which is why ShowAsync can be given the names from
        /// s_pages.
        /// </summary>
        public override string Identifier => Node.Name;
    }
}
