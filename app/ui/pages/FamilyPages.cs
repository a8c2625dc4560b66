namespace Tovana.Common.Script.Manager.Pages;

/// <summary>The pages on which a family says who plays, and parents see and set the rest. They open over the running app.</summary>
public static class FamilyPages
{
    /// <summary>Lets a child choose itself. Ends with the child who plays now, or null when the page was left as it was.</summary>
    public static Task<Child?> ChooseChild(IFamily family) => Page.Open<Child?>((page, answer) => new ChildrenView(page, family, answer).Show());

    /// <summary>Lets a grown-up sign. Ends with the signature as a picture file, or null when there is none.</summary>
    public static Task<byte[]?> Sign() => Page.Open<byte[]?>(static (page, answer) => page.AskParent(new SignaturePage(page, answer).Show, () => answer(null)));

    /// <summary>Shows the parents' page, for a child's fingers behind the question for grown-ups. Ends when it is closed.</summary>
    public static Task OpenParents(IFamily family, bool isParentCheck = true) => Page.Open<bool>((page, answer) =>
    {
        var view = new ParentsView(page, family, () => answer(true));
        if (isParentCheck && !Game.Current.Services.Get<GrownUps>().AreHere)
            page.AskParent(view.Show, () => answer(false));
        else
            view.Show();
    });
}
