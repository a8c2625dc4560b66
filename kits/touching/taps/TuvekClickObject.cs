namespace Tovana.Modules.Common.Tuvek.Common;

/// <summary>Something to tap.</summary>
public class TuvekClickObject : PlavoClickableObject;
